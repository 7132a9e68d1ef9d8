/*
 * Carries arguments from the view that opens an archive screen to the layer that shows it. The
 * opener fills one of these objects and pushes it with a view name, and the layer reads it back
 * through its Properties. Most values pass through Get and Set under a string key, some with the
 * prefix "Key" and some without, so the getter and setter of a property must use exactly the same
 * string. Getters that name a fallback give an empty text or array when the opener set nothing.
 */
namespace Korvane;

public enum ArchiveCharacterRankBonusTabType { WeaponBonus, UnitBonus }

public sealed class ArchiveCharacterRankBonusProperties : Properties
{
    public ArchiveCharacterRankBonusTabType TabType
    {
        // Reads an int because the setter stores one; the two casts have to change together.
        get => (ArchiveCharacterRankBonusTabType)Get<int>("TabType");
        set => Set("TabType", (int)value);
    }

    /// <summary>The kinds of unit on the second tab; without any there is no such tab.</summary>
    public int[]? SubUnitIds { get => Get<int[]>("SubUnitIds"); set => Set("SubUnitIds", value); }

    /// <summary>Used in place of the player's own.</summary>
    public CharacterPlayerCharacterRank[]? OtherPlayerCharacterRanks { get; set; }
}

public sealed class TownArchiveMemberProperties : Properties
{
    /// <summary>
    /// TownArchiveMemberLayer writes this back at each change of selection, so it holds the
    /// character last shown, not the one the page was opened with.
    /// </summary>
    public int CharacterId { get => Get<int>("KeyCharacterId"); set => Set("KeyCharacterId", value); }
}

public sealed class TownArchiveCharacterRankDialogProperties : Properties
{
    public int SubUnitId { get => Get<int>("SubUnitId"); set => Set("SubUnitId", value); }
    public int CharacterId { get => Get<int>("CharacterId"); set => Set("CharacterId", value); }
    public string CharacterName { get => Get("CharacterName", ""); set => Set("CharacterName", value); }
}

/// <summary>
/// Filled by ShowFor in the rank dialog before the request goes out, except for MovieId, which
/// comes from the response.
/// </summary>
public sealed class TownArchiveCharacterRankUpProperties : Properties
{
    public int CharacterId { get => Get<int>("KeyCharacterId"); set => Set("KeyCharacterId", value); }
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
    public string CharacterName { get => Get("KeyCharacterName", ""); set => Set("KeyCharacterName", value); }
    public string BeforeTitle { get => Get("KeyBeforeTitle", ""); set => Set("KeyBeforeTitle", value); }
    public string AfterTitle { get => Get("KeyAfterTitle", ""); set => Set("KeyAfterTitle", value); }

    /// <summary>What the step gave, a line each.</summary>
    public string Content { get => Get("KeyContent", ""); set => Set("KeyContent", value); }

    /// <summary>The plate that the step gave, if any.</summary>
    public PhotoData? Still { get => Get<PhotoData>("KeyStill"); set => Set("KeyStill", value); }

    /// <summary>0 for none.</summary>
    public int MovieId { get => Get<int>("MovieId"); set => Set("MovieId", value); }
}

public sealed class TownArchiveStillFullScreenProperties : Properties
{
    public int SelectId { get => Get<int>("KeySelectId"); set => Set("KeySelectId", value); }
    public PhotoData[] Models { get => Get<PhotoData[]>("KeyModels", []); set => Set("KeyModels", value); }
}

public sealed class TownArchiveVoiceProperties : Properties
{
    /// <summary>
    /// The member page passes its SpeakerId, which can be another unit than the one on view.
    /// </summary>
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
}

public sealed class TownArchiveVoiceExchangeProperties : Properties
{
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
    public VoiceData[] ExchangeVoices { get => Get<VoiceData[]>("KeyExchangeVoices", []); set => Set("KeyExchangeVoices", value); }
}

public sealed class ArchiveViewerProperties : Properties
{
    public int SubUnitId { get => Get<int>("SubUnitId"); set => Set("SubUnitId", value); }
}
