namespace MasterData;

/// <summary>Which line a character speaks at a moment, and from which bank.</summary>
public static partial class VoiceExtensions
{
    /// <summary>Stands for a cue in <see cref="WordsKey"/>: the line that a character is known by, which is only ever written.</summary>
    public const string CatchPhrase = "catch_phrase";

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>One of the lines on offer, at random; empty when there is none.</summary>
    public static string GetVoiceCueName(this VoicePlayType playType, int targetId, int? argument = null) =>
        playType.GetVoiceCueNames(targetId, argument).Shuffle().FirstOrDefault("");

    /// <param name="argument">What the conditions compare: a rank, or a skill's voice condition value.</param>
    public static string[] GetVoiceCueNames(this VoicePlayType playType, int targetId, int? argument = null)
    {
        var common = playType.ToCommonVoiceSettings().SelectMany(row => row.OfferedCueIds(argument));
        var ids = common.AddOrOverwriteVoiceCueIds(playType, targetId, argument).ToHashSet();
        return [.. Tables.VoiceCue.Where(cue => ids.Contains(cue.Id)).Select(cue => cue.CueName)];
    }

    public static CommonVoiceSettingData[] ToCommonVoiceSettings(this VoicePlayType playType) =>
        Tables.CommonVoiceSetting.AllWith(row => row.VoicePlayType, playType);

    public static CustomVoiceSettingData[] ToCustomVoiceSettings(this VoicePlayType playType, int targetId) =>
        Tables.CustomVoiceSetting.AllWith(row => (row.VoicePlayType, row.TargetId), (playType, targetId));

    /// <summary>A single overwriting row of the target silences the common lines, also while its own condition fails.</summary>
    public static IEnumerable<int> AddOrOverwriteVoiceCueIds(
        this IEnumerable<int> baseVoiceCueIds, VoicePlayType playType, int targetId, int? argument = null)
    {
        var rows = playType.ToCustomVoiceSettings(targetId);
        var own = rows.SelectMany(row => row.OfferedCueIds(argument));
        return rows.Any(row => row.OverwriteType == OverwriteType.overwrite) ? own : baseVoiceCueIds.Union(own);
    }

    /// <summary>The key of the text that a character's line says.</summary>
    public static string WordsKey(int characterId, string cueName) => $"voice.{characterId}.{cueName}";

    /// <summary>The name of a voice bank. The id may be that of a character, a sub-unit or an avatar.</summary>
    public static string GetFileName(int soundVoiceId) => (
        Tables.SoundVoice.FirstOrDefault(soundVoiceId)
        ?? Tables.SoundVoice.FirstOrDefault(UnitAvatar.SubUnitIdToCharacterIdOrDefault(soundVoiceId))
        ?? Tables.SoundVoice.FirstOrDefaultWithErrorLog(UnitAvatar.AvatarIdToCharacterId(soundVoiceId)))?.FileName ?? "";

    /// <summary>The path of the bank; empty when the character has none.</summary>
    public static string GetCharacterVoiceFileName(int characterId) =>
        GetFileName(characterId) is { Length: > 0 } bank ? ResourcePaths.Format(PathType.Voice, bank) : "";

    public static string GetAvatarVoiceFileName(int avatarId) => GetCharacterVoiceFileName(UnitAvatar.AvatarIdToCharacterId(avatarId));

    public static string GetVoiceFileNameByUnitId(int avatarId) => GetAvatarVoiceFileName(avatarId);

    internal static int[] OfferCues(this MasterDataManager tables, int conditionId, int? argument, params int[] slots) =>
        tables.VoiceCondition.FirstOrDefault(conditionId)?.Holds(argument) == false ? [] : [.. slots.Where(id => id > 0)];
}
