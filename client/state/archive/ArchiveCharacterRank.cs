namespace Korvane.Network.Models;

/// <summary>The ranks of one character, one for each weapon type.</summary>
public sealed class ArchiveCharacterRank
{
    readonly List<CharacterPlayerCharacterRank> ranks = [];

    public ArchiveCharacterRank(int characterId, CharacterPlayerCharacterRank[] records)
    {
        CharacterId = characterId;
        Array.ForEach(records, Update);
    }

    public int CharacterId { get; }
    public CharacterData? Character => field ??= MasterDataManager.Current.Character.FirstOrDefaultWithErrorLog(CharacterId);
    public IReadOnlyList<CharacterPlayerCharacterRank> CharacterRankList => ranks;
    public bool HasRankUp => ranks.Exists(rank => rank.IsRankUp);

    /// <summary>They have been in the troupe at some time.</summary>
    public bool IsMet => EntityRepository.Get<PlayerSubUnitFragmentEntity>().IsEverOpenedCharacter(CharacterId);

    /// <summary>Whether the archive shows this character.</summary>
    public bool IsValid =>
        Character is { IsOpenArchive: true }
        && (Character.IsEnabledRegion || EntityRepository.Get<PlayerUnitEntity>().HasCharacter(CharacterId));

    /// <summary>A weapon type without a record gets an empty one.</summary>
    public CharacterPlayerCharacterRank GetCharacterRank(WeaponType weaponType)
    {
        if (ranks.FirstWith(rank => rank.WeaponType, weaponType) is not { } found)
            ranks.Add(found = new() { character_id = CharacterId, weapon_type = (int)weaponType });
        return found;
    }

    public CharacterRankData? GetRank(WeaponType weaponType) =>
        MasterDataManager.Current.CharacterRank.FirstOrDefault(GetCharacterRank(weaponType).character_rank_id);

    /// <summary>How the player stands with them: the name of the rank, unless they have yet to meet.</summary>
    public string GetTitle(WeaponType weaponType) => IsMet
        ? (GetRank(weaponType) ?? MasterDataManager.Current.CharacterRank.FirstOrDefault())?.Name ?? ""
        : LocalizationText.Get("scrapbook.unmet");

    /// <summary>Whether the condition has been unlocked.</summary>
    public bool IsActive(CharacterRankConditionData? condition) =>
        condition?.CharacterId == CharacterId && GetCharacterRank(condition.WeaponType).Condition?.Order >= condition.Order;

    public void Update(CharacterPlayerCharacterRank record) => ranks.ReplaceOrAdd(record, rank => rank.WeaponType);

    public void UpdateUnit(UnitPlayerSubUnit unit)
    {
        var rank = GetCharacterRank(unit.character.WeaponType);
        if (rank.max_star_level >= unit.character.star_level)
            return;
        rank.max_star_level = unit.character.star_level;
        Broker.Default.Publish(new UpdateArchiveCharacterRankMessage());
    }
}
