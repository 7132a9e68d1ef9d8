/*
 * Fills the widgets for one unit's marks and figures, all of which must be assigned beforehand. A
 * derived panel calls ShowFigures from its own Setup, then fills the props itself, because
 * ShowFigures leaves equipments untouched.
 */
namespace Korvane.Town.Member;

/// <summary>A unit's marks, key figures and props.</summary>
public abstract class UnitStatusPanel : Component
{
    public AvatarRarityIcon rarityIcon = null!;
    public WeaponTypeIcon weaponTypeIcon = null!;
    public UnitTalentIcon talentIcon = null!;
    public ElementTypeIcon elementTypeIcon = null!;
    public Text totalPowerText = null!;
    public Text appealText = null!;
    public Text hpText = null!;
    public Text breakthroughCountText = null!;
    public MemberEquipments equipments = null!;

    public void SetBreakthrough(int currentBreakthroughCount, AvatarRarity rarity)
    {
        // The maximum comes from the rarity's row in the master data; with no such row, a count of
        // 3 is formatted with a maximum of 0.
        var setting = MasterDataManager.Current.AvatarRaritySetting.FirstWith(row => row.Rarity, rarity);
        breakthroughCountText.Format(currentBreakthroughCount, setting?.MaxBreakthroughCount ?? 0);
    }

    protected void ShowFigures(IPlayerUnit unit)
    {
        // A unit without an avatar counts as rarity none, for the icon and the breakthrough
        // maximum alike.
        var (character, rarity) = (unit.Character, unit.Avatar?.Rarity ?? AvatarRarity.none);
        rarityIcon.Setup(rarity);
        weaponTypeIcon.Setup(character.WeaponType, UnitElementType.none);
        talentIcon.Setup(character.TalentType);
        elementTypeIcon.Setup(character.SubUnit?.ElementType ?? UnitElementType.none);
        totalPowerText.Set(character.total_battle_point);
        appealText.Format(unit.BattleParameter.min_attack, unit.BattleParameter.max_attack);
        hpText.Set(unit.BattleParameter.max_hp);
        SetBreakthrough(character.breakthrough, rarity);
    }
}
