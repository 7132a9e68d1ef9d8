/*
 * Wraps rows of three kinds of game data behind one interface, so that a list can show a sound's
 * name and detail text and play it without knowing its kind. Play passes the name to the
 * SoundManager method for that kind.
 */
namespace Pellox.Development;

/// <summary>A row of the sound test.</summary>
public interface ISoundModel
{
    string Name { get; }
    string Text { get; }

    void Play(SoundManager soundManager);
}

sealed record BgmModel(SwitchBgmData Row) : ISoundModel
{
    public string Name => Row.FileName;
    public string Text => $"SwitchBgm.Id[{Row.Id}]\n{Row.FileName} ({Row.ViewName})\n{Period}";

    /// <summary>
    /// Empty only when both ends hold their default value; with one end set, both lines are still
    /// written.
    /// </summary>
    string Period => (Row.StartAt, Row.EndAt) == default ? "" : $"{Row.StartAt:yyyy-MM-dd HH:mm}~\n{Row.EndAt:yyyy-MM-dd HH:mm}";

    public void Play(SoundManager soundManager) => soundManager.PlayBGMFromResource(Name);
}

sealed record SeModel(SeType Type) : ISoundModel
{
    public string Name => Type.GetName();
    public string Text => $"{Name}\nSeType[{Type}]";

    public void Play(SoundManager soundManager) => soundManager.PlaySE(Name);
}

sealed record VoiceModel(VoiceData Row) : ISoundModel
{
    public string Name => Row.GetCueName();
    public string Text => $"{Row.GetName()}\nVoice.Id[{Row.Id}]\n{Row.GetNumber()}\n{Name}";

    /// <summary>
    /// A voice needs its character's file name besides the cue name.
    /// </summary>
    public void Play(SoundManager soundManager) => soundManager.PlayVoice(VoiceExtensions.GetCharacterVoiceFileName(Row.CharacterId), Name);
}
