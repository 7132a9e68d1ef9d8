namespace MasterData;

// Each of these answers the channel that speaks, or -1.
public static partial class VoiceExtensions
{
    const int Silent = -1;

    /// <summary>One of the targets speaks, chosen at random.</summary>
    public static int Play(this VoicePlayType type, int[]? targetIds, int? argument = null) =>
        targetIds is { Length: > 0 } ? type.Play(targetIds[Random.Shared.Next(targetIds.Length)], argument) : Silent;

    /// <param name="argument">What the conditions compare: a rank, or a skill's voice condition value.</param>
    public static int Play(this VoicePlayType type, int targetId, int? argument = null) =>
        type == VoicePlayType.None ? Silent : Speak(targetId, type.GetVoiceCueName(targetId, argument));

    public static int PlayHome(int subUnitId, bool isLogin) =>
        Speak(subUnitId, Tables.VoiceHome.ChooseLine(subUnitId, isLogin)?.GetCueName() ?? "");

    /// <summary>Fades the voice out over that many seconds.</summary>
    public static void Stop(int channel, float time = 0) => ComponentLocator.GetOrNull<SoundManager>()?.StopVoice(channel, time);

    internal static int Speak(int speakerId, string cueName) =>
        cueName != "" && GetCharacterVoiceFileName(speakerId) is { Length: > 0 } bank
            ? ComponentLocator.GetOrNull<SoundManager>()?.PlayVoice(bank, cueName) ?? Silent
            : Silent;
}
