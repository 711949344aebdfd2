Pod::Spec.new do |s|
  s.name           = 'SignificantMoves'
  s.version        = '1.0.0'
  s.summary        = 'Tells when the phone has moved far'
  s.description    = 'Tells when the phone has moved far, also after the app was ended'
  s.license        = 'UNLICENSED'
  s.author         = 'Tuvora'
  s.homepage       = 'https://www.tuvora.example'
  s.platforms      = {
    :ios => '16.4'
  }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = "**/*.{h,m,swift}"
  s.pod_target_xcconfig = {
    'DEFINES_MODULE' => 'YES',
    'SWIFT_COMPILATION_MODE' => 'wholemodule'
  }
end
