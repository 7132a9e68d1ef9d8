/*
 * Plays single lines from voice sheets, found by cue name or index. Both public overloads go
 * through the generic PlayVoice, which takes the file paths from VoiceFiles and the sheet from
 * voiceCueSheets, and attaches further banks before it looks for the cue.
 */
namespace Pellox.Sound;

public sealed partial class SoundManager
{
    /// <summary>
    /// True as soon as one channel is busy; the built-in voice is not counted.
    /// </summary>
    public bool IsVoicePlayingAll => Array.Exists(voices.Players, static player => player.IsBusy);

    /// <param name="file">Below <see cref="BasePath"/>.</param>
    public int PlayVoice(string file, string cueName, int channel = -1, float delay = 0) =>
        PlayVoice(file, cueName, static (sheet, name) => sheet.Find(name), channel, delay);

    public int PlayVoice(string file, int cueIndex, int channel = -1, float delay = 0) =>
        PlayVoice(file, cueIndex, static (sheet, index) => sheet.Find(index), channel, delay);

    public void StopVoice(int channel = -1, float time = 0) => voices.Stop(channel, time);

    public bool IsVoicePlaying(int channel) => voices.IsPlaying(channel);

    /// <summary>Milliseconds into the line; -1 when nothing plays.</summary>
    public long GetVoiceSequencePositionTime(int channel) =>
        voices.Has(channel) ? voices.Players[channel].Position : Refuse($"VOICE:チャンネル{channel}は存在しません。");

    int PlayVoice<T>(string file, T wanted, Func<CueSheet, T, Cue?> find, int channel, float delay)
    {
        if (!VoiceFiles.TryGetValue(file, out var files))
            VoiceFiles[file] = files = new(ToKey(file));
        if (voiceCueSheets.Load(files) is not { } sheet)
            return Refuse($"Voice:ファイル{files.Path}は存在しません。");
        // This is checked with every play, so a bank that reaches the device later is attached
        // then. One that is not there is passed over, and the line is still tried.
        foreach (var (name, bank) in files.FurtherBanks)
        {
            if (!sheet.HasBank(name) && File.Exists(bank))
                sheet.AttachBank(name, bank);
        }
        return find(sheet, wanted) is { } cue
            ? voices.Play(cue, channel, delay)
            : Refuse($"Voice:{files.Path}の{(wanted is int ? $"{wanted}番" : wanted)}は存在しません。");
    }
}
