/** Joins the layers: fills the slots through which lower code reaches higher code. Imported once, by the app. */
export {};
