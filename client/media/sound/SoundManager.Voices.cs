namespace Pellox.Sound;

public sealed partial class SoundManager
{
    public bool IsVoicePlayingAll => Array.Exists(voices.Players, static player => player.IsBusy);

    /// <param name="file">Below <see cref="BasePath"/>.</param>
    public int PlayVoice(string file, string cueName, int channel = -1, float delay = 0) =>
        PlayVoice(file, cueName, sheet => sheet.Find(cueName), channel, delay);

    public int PlayVoice(string file, int cueIndex, int channel = -1, float delay = 0) =>
        PlayVoice(file, $"{cueIndex}番", sheet => sheet.Find(cueIndex), channel, delay);

    public void StopVoice(int channel = -1, float time = 0) => voices.Stop(channel, time);

    public bool IsVoicePlaying(int channel) => voices.IsPlaying(channel);

    /// <summary>Milliseconds into the line; -1 when nothing plays.</summary>
    public long GetVoiceSequencePositionTime(int channel) =>
        voices.Has(channel) ? voices.Players[channel].Position : Refuse($"VOICE:チャンネル{channel}は存在しません。");

    int PlayVoice(string file, string cueName, Func<CueSheet, Cue?> find, int channel, float delay)
    {
        var key = ToKey(file);
        if (voiceCueSheets.Load(key) is not { } sheet)
            return Refuse($"Voice:ファイル{key}は存在しません。");
        AttachWaveBanks(sheet, key);
        return find(sheet) is { } cue ? voices.Play(cue, channel, delay) : Refuse($"Voice:{key}の{cueName}は存在しません。");
    }

    static void AttachWaveBanks(CueSheet sheet, string key)
    {
        foreach (var path in GetAttachWaveBankPaths(key))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            if (!sheet.HasBank(name) && ConvertPath(path) is var file && File.Exists(file))
                sheet.AttachBank(name, file);
        }
    }
}
