namespace Pellox.Town.Home;

/// <summary>The three volumes. Effects and voices give a sample when their slider is let go.</summary>
public sealed class MenuOptionSound : MenuOptionTabBase
{
    public CommonSlider bgmVolumeSlider = null!;
    public Text bgmVolumeText = null!;
    public CommonSlider seVolumeSlider = null!;
    public Text seVolumeText = null!;
    public CommonSlider voiceVolumeSlider = null!;
    public Text voiceVolumeText = null!;
    public int sampleVoiceCharacterId;
    public string[] sampleVoiceCueNames = [];

    int sampleChannel = -1;

    public override void Initialize()
    {
        OnLetGo(seVolumeSlider, () => UISounds.Play(SeType.Ok));
        OnLetGo(voiceVolumeSlider, PlaySampleVoice);
    }

    public override void Refresh()
    {
        Bind(SoundType.Bgm, bgmVolumeSlider, bgmVolumeText);
        Bind(SoundType.Se, seVolumeSlider, seVolumeText);
        Bind(SoundType.Voice, voiceVolumeSlider, voiceVolumeText);
    }

    static void OnLetGo(CommonSlider slider, Action playSample)
    {
        slider.OnClickPlusOrMinus = playSample;
        slider.slider.Released.AddListener(playSample);
    }

    static void Bind(SoundType type, CommonSlider slider, Text text)
    {
        slider.Initialize(0, SoundSettings.MaxVolume, SoundManager.Current.GetMainVolume(type), () =>
        {
            SoundManager.Current.SetMainVolume(type, slider.Value);
            text.Set(slider.Value);
        });
        text.Set(slider.Value);
    }

    void PlaySampleVoice()
    {
        if (sampleChannel >= 0)
            SoundManager.Current.StopVoice(sampleChannel);
        var file = VoiceExtensions.GetCharacterVoiceFileName(sampleVoiceCharacterId);
        sampleChannel = SoundManager.Current.PlayVoice(file, sampleVoiceCueNames[Random.Shared.Next(sampleVoiceCueNames.Length)]);
    }
}
