namespace Pellox.Sound;

/// <summary>
/// Plays music, effects and voices on numbered channels. Channel -1 means the first idle one when playing, and all of them otherwise.
/// Every play answers the channel it took, or -1: what is missing stays silent.
/// </summary>
public sealed partial class SoundManager : Component
{
    public const int MaxBgm = 1;
    public const int MaxSe = 16;
    public const int MaxVoice = 12;

    readonly SoundSettings soundSettings = new();
    readonly SoundChannels bgm = new(SoundBus.Music, MaxBgm);
    readonly SoundChannels effects = new(SoundBus.Effects, MaxSe);
    readonly SoundChannels voices = new(SoundBus.Voices, MaxVoice);

    public static SoundManager Current => ComponentLocator.Get<SoundManager>();

    public SoundManager() => (bgmCueSheets, voiceCueSheets) = (new(MaxStreamBgm, bgm), new(MaxStreamVoice, voices));

    public bool Initialized => IsCreated;

    /// <summary>Speaks the lines that ship with the app.</summary>
    public SoundPlayer BuiltinSoundSource { get; } = new(SoundBus.Voices);

    public bool BgmMute { get; set => SetMute(ref field, value); }
    public bool SeMute { get; set => SetMute(ref field, value); }
    public bool VoiceMute { get; set => SetMute(ref field, value); }

    public float BgmVolume => soundSettings.GetMasterVolume(SoundType.Bgm);
    public float SeVolume => soundSettings.GetMasterVolume(SoundType.Se);
    public float VoiceVolume => soundSettings.GetMasterVolume(SoundType.Voice);
    public float BgmMainVolume => GetMainVolume(SoundType.Bgm) / (float)SoundSettings.MaxVolume;

    public int GetMainVolume(SoundType type) => soundSettings.GetMainVolume(type);

    public void SetMainVolume(SoundType type, int volume) => soundSettings.SetMainVolume(type, volume);

    public void SetSubVolume(SoundType type, int volume) => soundSettings.SetSubVolume(type, volume);

    /// <summary>The players of a category by channel, to look at.</summary>
    public IReadOnlyList<SoundPlayer> PlayersOf(SoundType type) => (type switch
    {
        SoundType.Bgm => bgm,
        SoundType.Se => effects,
        _ => voices,
    }).Players;

    public void StopAll(float time = 0)
    {
        StopBGM(-1, time);
        StopSE(-1, time);
        StopVoice(-1, time);
    }

    /// <summary>Stops everything and then reads the volumes anew, as a reboot needs it: the settings may have been wiped.</summary>
    public void Clear(float time)
    {
        StopAll(time);
        if (time > 0)
            Timers.After(time, ResetVolumes).AddTo(this);
        else
            ResetVolumes();
    }

    public void Shutdown() => Node.DestroyNow();

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        soundSettings.Initialize();
        ApplyVolumes();
    }

    protected override void OnUpdate()
    {
        if (soundSettings.IsUpdatedVolume)
            ApplyVolumes();
        if (CueSheet.TakeDamagedFile() is { } file)
            RawAsset.FetchAgain(file);
        voiceCueSheets.DropIdle(Time.Delta);
        UpdateBgmRepeat();
        PlayWhatFollows();
        PlayStackedEffects();
    }

    protected override void OnDestroyed()
    {
        StopAll();
        BuiltinSoundSource.Stop();
        ReleaseBGMAll();
        ReleaseSE();
        ReleaseVoiceAll();
    }

    void ResetVolumes()
    {
        soundSettings.Initialize();
        SetSubVolume(SoundType.Bgm, SoundSettings.MaxVolume);
    }

    void SetMute(ref bool isMuted, bool value)
    {
        isMuted = value;
        ApplyVolumes();
    }

    void ApplyVolumes()
    {
        soundSettings.UnsetUpdated();
        bgm.SetVolume(BgmMute ? 0 : BgmVolume);
        effects.SetVolume(SeMute ? 0 : SeVolume);
        voices.SetVolume(BuiltinSoundSource.Volume = VoiceMute ? 0 : VoiceVolume);
    }

    static int Refuse(string warning)
    {
        Log.Warning(warning);
        return -1;
    }
}
