/*
 * Fills the widgets of the detail dialog from the server's product detail and the avatar's game
 * data. Setup first builds a UnitCharacter out of the two and keeps it in Unit, from which the
 * dialog later opens the skills. The breeding state and the battle skills are read back from that
 * character, while the other figures come straight from the detail or the avatar.
 */
using Korvane.Common.Shop;
using Korvane.Town.Member;
using Korvane.Town.Member.Top;

namespace Korvane.Town.Scout;

/// <summary>The figures, skills and price of a performer on offer.</summary>
public sealed class ScoutUnitDetailStatusInformation : Component
{
    public Text breedLvText = null!;

    /// <summary>A coin for each Duet that they can still sing as a partner.</summary>
    public List<Node> gaugeImages = [];

    public Text breakthroughCountText = null!;
    public Text starLvText = null!;
    public Text strengthText = null!;
    public Text agilityText = null!;
    public Text intelligenceText = null!;
    public Text vitalityText = null!;
    public MemberEquipments equipments = null!;
    public MemberTopSkills skillsUI = null!;
    public CommonUnitTagWindow tagList = null!;
    public AvatarRarityIcon rarityIcon = null!;
    public WeaponTypeIcon weaponTypeIcon = null!;
    public UnitTalentIcon talentIcon = null!;
    public ElementTypeIcon elementTypeIcon = null!;
    public Price himePrice = null!;

    /// <summary>As much of a unit as the shared widgets need.</summary>
    public UnitPlayerSubUnit Unit { get; private set; } = new();

    public void Setup(MarketplaceProductDetail detail, SubUnitAvatarData avatar)
    {
        // The avatar must have a WearableSubUnit, which ScoutListModel.Of has made sure of for
        // offers on the board.
        var kind = avatar.WearableSubUnit!;
        // Only these fields are filled from the offer, so whoever reads Unit must not count on
        // others.
        var character = new UnitCharacter
        {
            unit_id = kind.Id, avatar_id = avatar.Id, character_id = kind.CharacterId, talent_type = detail.talent_type,
            breakthrough = detail.breakthrough_count, battle_skill_level_ids = detail.ActiveSkillIds,
            passive_skill_ids = detail.passive_skill_ids,
        };
        Unit = new() { character = character };

        // While breeding is locked, the text gives the required breakthrough count in place of the
        // level.
        breedLvText.Value = character.IsLockedBreed
            ? LocalizationText.Format("fair.duets.locked", CommonSettingType.unit_breed_breakthrough_count.ToValue())
            : LocalizationText.Format("units.level", detail.breed_level);
        Node.SetState("silent", !character.IsSelectableBreedPartner);
        // With three coins and a breeded_count of 1, index 0 turns grey and 1 and 2 do not.
        foreach (var (index, coin) in gaugeImages.Index())
            coin.SetState(States.Grey, index < detail.breeded_count);
        // Without a RaritySetting the maximum is shown as 0.
        breakthroughCountText.Format(detail.breakthrough_count, avatar.RaritySetting?.MaxBreakthroughCount ?? 0);
        starLvText.Set(detail.StarLevel);
        strengthText.Set(detail.max_strength);
        agilityText.Set(detail.max_agility);
        intelligenceText.Set(detail.max_intelligence);
        vitalityText.Set(detail.max_vitality);
        skillsUI.Setup([.. character.BattleSkillLevels.Select(level => level.BattleSkillId)], detail.passive_skill_ids);
        equipments.Setup(kind.UnitType, detail.EquipmentTypes, kind.WeaponType);
        tagList.Setup(kind.Tags);
        rarityIcon.Setup(avatar.Rarity);
        weaponTypeIcon.Setup(kind.WeaponType, UnitElementType.none);
        talentIcon.Setup(detail.TalentType);
        elementTypeIcon.Setup(kind.ElementType);
        himePrice.SetupCost(detail.price, detail.SellPriceItemType);
    }
}
