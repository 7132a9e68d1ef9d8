namespace MasterData;

/// <summary>Which line a character speaks at a moment, and from which bank.</summary>
public static partial class VoiceExtensions
{
    /// <summary>Stands for a cue in <see cref="WordsKey"/>: the line that a character is known by, which is only ever written.</summary>
    public const string CatchPhrase = "catch_phrase";

    // Filled anew for each line, since choosing one in a fight must leave no garbage.
    static readonly HashSet<int> Offered = [];

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>One of the lines on offer, at random; empty when there is none.</summary>
    public static string GetVoiceCueName(this VoicePlayType playType, int targetId, int? argument = null)
    {
        var (chosen, count, ids) = ("", 0, playType.OfferCueIds(targetId, argument));
        foreach (var cue in Tables.VoiceCue)
        {
            if (ids.Contains(cue.Id) && Random.Shared.Next(++count) == 0)
                chosen = cue.CueName;
        }
        return chosen;
    }

    /// <param name="argument">What the conditions compare: a rank, or a skill's voice condition value.</param>
    public static string[] GetVoiceCueNames(this VoicePlayType playType, int targetId, int? argument = null)
    {
        var ids = playType.OfferCueIds(targetId, argument);
        return [.. Tables.VoiceCue.Where(cue => ids.Contains(cue.Id)).Select(cue => cue.CueName)];
    }

    public static CommonVoiceSettingData[] ToCommonVoiceSettings(this VoicePlayType playType) =>
        Tables.CommonVoices.GetValueOrDefault(playType, []);

    public static CustomVoiceSettingData[] ToCustomVoiceSettings(this VoicePlayType playType, int targetId) =>
        Tables.CustomVoices.GetValueOrDefault((playType, targetId), []);

    /// <summary>A single overwriting row of the target silences the common lines, also while its own condition fails.</summary>
    public static HashSet<int> AddOrOverwriteVoiceCueIds(
        this HashSet<int> baseVoiceCueIds, VoicePlayType playType, int targetId, int? argument = null)
    {
        var rows = playType.ToCustomVoiceSettings(targetId);
        if (Array.Exists(rows, static row => row.OverwriteType == OverwriteType.overwrite))
            baseVoiceCueIds.Clear();
        foreach (var row in rows)
            row.OfferTo(baseVoiceCueIds, argument);
        return baseVoiceCueIds;
    }

    /// <summary>The key of the text that a character's line says.</summary>
    public static string WordsKey(int characterId, string cueName) => $"voice.{characterId}.{cueName}";

    /// <summary>The name of a voice bank. The id may be that of a character, a sub-unit or an avatar.</summary>
    public static string GetFileName(int soundVoiceId) => BankOf(soundVoiceId)?.FileName ?? "";

    /// <summary>The path of the bank; empty when the character has none.</summary>
    public static string GetCharacterVoiceFileName(int characterId) => BankOf(characterId)?.Path ?? "";

    public static string GetAvatarVoiceFileName(int avatarId) => GetCharacterVoiceFileName(UnitAvatar.AvatarIdToCharacterId(avatarId));

    public static string GetVoiceFileNameByUnitId(int avatarId) => GetAvatarVoiceFileName(avatarId);

    /// <summary>Adds the cues of a setting row's slots, unless its condition fails.</summary>
    internal static void Offer(this HashSet<int> cueIds, int conditionId, int? argument, params ReadOnlySpan<int> slots)
    {
        if (Tables.VoiceCondition.FirstOrDefault(conditionId)?.Holds(argument) == false)
            return;
        foreach (var id in slots)
        {
            if (id > 0)
                cueIds.Add(id);
        }
    }

    /// <summary>The cues on offer, until the next line is chosen.</summary>
    static HashSet<int> OfferCueIds(this VoicePlayType playType, int targetId, int? argument)
    {
        Offered.Clear();
        foreach (var row in playType.ToCommonVoiceSettings())
            row.OfferTo(Offered, argument);
        return Offered.AddOrOverwriteVoiceCueIds(playType, targetId, argument);
    }

    static SoundVoiceData? BankOf(int id) => Tables.SoundVoice.FirstOrDefault(id)
        ?? Tables.SoundVoice.FirstOrDefault(UnitAvatar.SubUnitIdToCharacterIdOrDefault(id))
        ?? Tables.SoundVoice.FirstOrDefaultWithErrorLog(UnitAvatar.AvatarIdToCharacterId(id));
}
