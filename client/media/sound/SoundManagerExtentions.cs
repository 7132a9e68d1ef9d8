/*
 * Points the sound manager's path hooks at the asset catalogue and adds calls for common cases.
 * PlayBGMFromResource turns a track name into a request for PlayBGM. The built-in voice calls use
 * BuiltinSoundSource, a player apart from the voice channels, with a sheet that ships with the
 * app. SetDlcBasePath has to come before plays that need the catalogue's paths.
 */
namespace Pellox.Sound;

/// <summary>What ties the sound manager to the game: its downloaded content, its paths and its built-in voices.</summary>
public static class SoundManagerExtentions
{
    public const string BuiltinSheetPath = "Built-in/Sounds/Voices";
    public const string MaintenanceRandomName = "ALL_Maintenance_voice";
    public const string EarphonesRandomVoiceName = "ALL_Earphones_voice";
    public const string EarphonesCharacterVoiceName = "{0}_chara_0015";

    const float BgmFadeSeconds = .5f;

    /// <summary>From now on sound files are looked up in the catalogue.</summary>
    public static void SetDlcBasePath(this SoundManager manager)
    {
        // The hooks are static, so they hold for any manager, and setting one also empties
        // VoiceFiles. BasePath stays as it is.
        SoundManager.ConvertPath = static path => RawAsset.GetRealPath(path.Replace('\\', '/'));
        SoundManager.GetAttachWaveBankPaths = GetAttachWaveBankPaths;
    }

    /// <summary>
    /// Leaves out the bank named like the sheet, since that one is loaded with the sheet itself. Of
    /// the banks a and a_2 for the file a, only a_2 remains.
    /// </summary>
    public static string[] GetAttachWaveBankPaths(string file) =>
    [
        .. RawAsset.GetFileEntries(file.Replace('\\', '/')).Select(entry => entry.Path).Where(path =>
            Path.GetExtension(path) == CueSheet.BankExtension
            && Path.GetFileNameWithoutExtension(path) != Path.GetFileNameWithoutExtension(file)),
    ];

    /// <summary>
    /// When the same track plays already and isRepeat is false, PlayBGM answers -1 and startTime
    /// has no effect.
    /// </summary>
    public static int PlayBGMFromResource(
        this SoundManager manager, string fileName, int index = 0, int channel = 0, float delay = 0, float fadeInTime = BgmFadeSeconds,
        float fadeOutTime = BgmFadeSeconds, float startTime = 0, float endTime = 0, bool isRepeat = false) => manager.PlayBGM(
        new(ResourcePaths.Format(PathType.BGM, fileName), index, channel, delay, fadeInTime, fadeOutTime, startTime, endTime, isRepeat));

    public static void PlayBuiltinVoice(this SoundManager manager, string clipName)
    {
        // StopVoice and StopAll do not reach this player, but its volume and mute follow those of
        // the voices.
        if (BuiltIn.FileOf(BuiltinSheetPath + CueSheet.Extension) is { } file && CueSheet.Load(file)?.Find(clipName) is { } cue)
            manager.BuiltinSoundSource.Play(cue);
        else
            Log.Warning($"Voice:{BuiltinSheetPath}の{clipName}は存在しません。");
    }

    /// <summary>
    /// StopBGM also forgets what was to follow, so no waiting music sets in over the voice.
    /// </summary>
    public static void PlayVoiceMaintenance(this SoundManager manager) =>
        manager.StopBGM(-1, BgmFadeSeconds).PlayBuiltinVoice(MaintenanceRandomName);

    /// <param name="characterId">0 leaves the speaker to chance.</param>
    public static void PlayVoiceEarphones(this SoundManager manager, int characterId) =>
        manager.PlayBuiltinVoice(characterId == 0 ? EarphonesRandomVoiceName : string.Format(EarphonesCharacterVoiceName, characterId));

    public static bool IsPlayingBuiltinVoice(this SoundManager manager) => manager.BuiltinSoundSource.IsBusy;

    public static void StopBuiltinVoice(this SoundManager manager) => manager.BuiltinSoundSource.Stop();

    /// <summary>
    /// Takes the place of whatever action was set before.
    /// </summary>
    public static void SetRepeatedBgmMessage(this SoundManager manager) =>
        manager.RepeatedBgmAction = () => manager.WithPublishMessage(new RepeatedBgmMessage());

    public static void WithPublishMessage(this SoundManager manager, ISoundMessage message) => Broker.Default.Publish(message);
}
