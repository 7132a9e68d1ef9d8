/*
 * Gathers what lists and slots need of an earn unit: its player unit, energy, level, and whether
 * it may be chosen. The two constructors differ in what blocks a choice: the first looks at the
 * deck, the selection and perhaps the energy, the second at whether any deck uses the unit. Both
 * call Read first, because the later steps use what it returns. Names, bonus and phonetic are
 * looked up in the master data when asked for.
 */
using Korvane.Town.Member;

namespace Korvane.Town.ProduceEarn;

/// <summary>An earn unit as the lists show it. It is a copy: build it anew when the unit has changed.</summary>
public sealed class ProduceEarnUnitModel : UnitSortFilter.IModel
{
    const int HighestBreedLevel = 999;

    /// <summary>For the earn deck and the choice of its units.</summary>
    public ProduceEarnUnitModel(UnitPlayerEarnProduceSubUnit earnUnit, bool isInDeck, bool isSelected, bool isCheckTokenEnergy)
    {
        (PlayerUnit, TokenEnergy, EarnLevel) = Read(earnUnit);
        // Energy counts only if the caller asks for it: a unit with 0 energy, not in the deck and
        // not selected, is selectable without the check and blocked with it.
        IsSelectable = !isInDeck && !isSelected && !(isCheckTokenEnergy && TokenEnergy < 1);
        AvatarThumbnailModel = new(PlayerUnit)
        {
            TeamInfo = new(TeamType.Waiting, 0, IsEarnUnit: isInDeck),
            SelectInfo = new(isSelected, isInteractable: IsSelectable, isGrayout: !IsSelectable),
        };
    }

    /// <summary>For the choice of a unit to give up.</summary>
    public ProduceEarnUnitModel(UnitPlayerEarnProduceSubUnit earnUnit)
    {
        (PlayerUnit, TokenEnergy, EarnLevel) = Read(earnUnit);
        // A unit in use in any deck cannot be given up. The two out values go on to the thumbnail.
        IsSelectable = !AvatarThumbnailUtility.IsAssignedAnyDeck(earnUnit.id, out var isLinkUnit, out var isEarnUnit);
        // A unit with no breed record counts as level 1.
        var breedLevel = EntityRepository.Get<PlayerBreedEntity>().GetPlayerBreedSubUnitOrNull(earnUnit.id)?.breed_level ?? 1;
        // TotalBattlePoint reads PlayerUnit, so the thumbnail can be built only after Read has
        // filled it.
        AvatarThumbnailModel = new(PlayerUnit)
        {
            TeamInfo = new(TeamType.Waiting, 0, isLinkUnit, IsSetupUnit: !IsSelectable, isEarnUnit),
            SelectInfo = new(isInteractable: IsSelectable, isGrayout: !IsSelectable),
            BreedInfo = new(Math.Min(breedLevel, HighestBreedLevel), TimeSpan.Zero),
            SortValue = LocalizationText.Format("format_separator", TotalBattlePoint),
        };
    }

    public UnitPlayerSubUnit PlayerUnit { get; }
    public AvatarThumbnailModel AvatarThumbnailModel { get; }
    public int TokenEnergy { get; }
    public string EarnLevel { get; }
    public bool IsSelectable { get; }

    public int PlayerSubUnitId => PlayerUnit.id;
    public int SubUnitId => PlayerUnit.character.unit_id;
    public int AvatarId => PlayerUnit.character.avatar_id;
    /// <summary>
    /// The bonus is a multiplier, so 1 means none. A missing avatar compares as false.
    /// </summary>
    public bool HasBonus => Avatar?.EarnProduceBonus > 1;
    /// <summary>
    /// Gives the whole multiplier and not the gain: 1.5 becomes 150.
    /// </summary>
    public float BonusPercentage => (Avatar?.EarnProduceBonus ?? 1) * 100;
    public string Name => Avatar?.Name ?? "";
    public string Phonetic => MasterDataManager.Current.Character.FirstOrDefault(PlayerUnit.character.character_id)?.Phonetic ?? "";
    public int TotalBattlePoint => PlayerUnit.character.total_battle_point;
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(PlayerUnit.character.inserted_at);
    public ThumbnailModel ThumbnailModel => field ??= new(PlayerUnit);

    /// <summary>
    /// Kept after the first hit. A miss stays null, so the next read looks it up again.
    /// </summary>
    SubUnitAvatarData? Avatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(AvatarId);

    /// <summary>As it stands in a slot: grey only without energy.</summary>
    public static ProduceEarnUnitModel InSlot(UnitPlayerEarnProduceSubUnit earnUnit) =>
        new(earnUnit, isInDeck: false, isSelected: false, isCheckTokenEnergy: true);

    /// <summary>
    /// A unit missing from the player's own units is replaced by a new, empty one, so PlayerUnit is
    /// not null; a missing level becomes an empty text.
    /// </summary>
    static (UnitPlayerSubUnit, int, string) Read(UnitPlayerEarnProduceSubUnit earnUnit) => (
        EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(earnUnit.id) ?? new(),
        earnUnit.token_energy,
        earnUnit.EarnLevel?.LevelToString ?? "");
}
