/*
 * Translates the engine's sound groups into calls on the game's sound manager and remembers what
 * has to be undone. Play and Stop note the looping ambience channels and whether the music was
 * touched. Silence uses the first to quiet the place without ending the music, and Leave uses both
 * to hand the sound back to the screen below. One instance serves one scene, since the voice sheet
 * is fixed when it is created.
 */
namespace Pellox.Scenario;

/// <summary>Plays the sounds of a scene through the game's <see cref="SoundManager"/>, and leaves things as it found them.</summary>
sealed class SoundManagerSystem(string voiceSheet) : IStorySound
{
    const int VoiceChannel = 0;
    const float LeaveSeconds = .5f;

    readonly SoundManager manager = SoundManager.Current;
    /// <summary>
    /// Channels of the loops started here, so that Stop can end ambience without stopping other
    /// sound effects.
    /// </summary>
    readonly HashSet<int> ambienceChannels = [];
    /// <summary>
    /// While false, Leave lets the music play on, so a scene without music commands causes no break
    /// in it.
    /// </summary>
    bool hasChangedMusic;

    public bool IsVoicePlaying => manager.IsVoicePlaying(VoiceChannel);

    public void Play(StorySoundGroup group, string name)
    {
        switch (group)
        {
            case StorySoundGroup.Bgm:
                hasChangedMusic = true;
                manager.PlayBGMFromResource(name);
                break;
            case StorySoundGroup.Se:
                manager.PlaySE(name);
                break;
            // The guard itself starts the loop. A negative result matches no case, so no channel
            // is noted.
            case StorySoundGroup.Ambience when manager.PlaySE(name, isLoop: true) is >= 0 and var channel:
                ambienceChannels.Add(channel);
                break;
            case StorySoundGroup.Voice:
                manager.PlayVoice(voiceSheet, name, VoiceChannel);
                break;
        }
    }

    public void Stop(StorySoundGroup group, float seconds)
    {
        switch (group)
        {
            case StorySoundGroup.Bgm:
                // Silence counts as a change too: a scene that only stopped the music must also
                // bring it back.
                hasChangedMusic = true;
                manager.StopBGM(time: seconds);
                break;
            case StorySoundGroup.Se:
                manager.StopSE(time: seconds);
                break;
            case StorySoundGroup.Ambience:
                foreach (var channel in ambienceChannels)
                    manager.StopSE(channel, seconds);
                // Stopped channels are forgotten, so a second Stop doesn't touch them again.
                ambienceChannels.Clear();
                break;
            case StorySoundGroup.Voice:
                manager.StopVoice(time: seconds);
                break;
        }
    }

    /// <summary>Ends what belongs to the place and the page; the music plays on.</summary>
    public void Silence()
    {
        Stop(StorySoundGroup.Ambience, LeaveSeconds);
        Stop(StorySoundGroup.Voice, LeaveSeconds);
    }

    /// <summary>Silences the scene, and brings back the music of the screen below.</summary>
    public void Leave()
    {
        // The manager may already be destroyed when the scene is, as Leave also runs from the
        // layer's OnDestroyed.
        if (!manager.IsAlive())
            return;
        Silence();
        if (!hasChangedMusic)
            return;
        manager.StopBGM(time: LeaveSeconds);
        // With no switcher, or an empty CurrentBgm, there is nothing to bring back and the music
        // just fades out.
        if (ComponentLocator.GetOrNull<BgmSwitcher>() is { CurrentBgm: not "" } switcher)
            switcher.SetupBgmForFileName(switcher.CurrentBgm);
    }
}
