/*
 * Draws a unit's face, title, name and level for opponents and for the player's own units. The
 * subclasses turn their sources into a thumbnail model and texts, and the base Setup puts these in
 * place and hides an absent title or level.
 */
namespace Pellox.Common;

/// <summary>A unit's face beside its title, name and level.</summary>
public abstract class UnitHeader : Component
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Text titleText = null!;
    public Text nameText = null!;
    public Text levelText = null!;

    /// <summary>An empty title and a missing or negative level are left out.</summary>
    public void Setup(IAvatarThumbnail model, string title, string name, int? level)
    {
        avatarThumbnail.Setup(model);
        titleText.SetOrHide(title);
        // Comparing null with 0 gives false, so null and -1 both hide the text, while level 0 is
        // shown.
        levelText.SetOrHide(level >= 0 ? level : null);
        // Sets the full name first and drops a title word only if the text is cut short.
        nameText.SetPerformerHeading(name);
    }

    /// <summary>
    /// Rarity and talent type stay null, so a caller that knows them must add them.
    /// </summary>
    protected static AvatarThumbnailModel Plain(int unitId, WeaponType? weaponType, UnitElementType? elementType, string path = "") =>
        new() { UnitId = unitId, WeaponType = weaponType, ElementType = elementType, OverrideRawAssetsPath = path };
}

/// <summary>The header of an opponent, or of a unit that the player need not own.</summary>
public sealed class CommonUnitProfile : UnitHeader
{
    public void Setup(ProduceNpcData npc)
    {
        // Plain leaves out rarity and talent type, so they are filled in before Setup reads the
        // model.
        var model = Plain(npc.ThumbnailId, npc.WeaponType, npc.ElementType);
        (model.AvatarRarity, model.TalentType) = (npc.Rarity, npc.UnitTalentType);
        Setup(model, npc.Title, npc.Name, npc.Level);
    }

    /// <summary>
    /// The empty title and the null level are both hidden.
    /// </summary>
    public void Setup(RaidNpcData npc, string overrideRawAssetsPath = "") =>
        Setup(Plain(npc.ThumbnailId, npc.WeaponType, npc.ElementType, overrideRawAssetsPath), "", npc.Name, level: null);

    public void Setup(Korvane.Town.Battle.Avatar avatar, string overrideRawAssetsPath = "") =>
        Setup(new AvatarThumbnailModel(avatar) { OverrideRawAssetsPath = overrideRawAssetsPath }, avatar.Title, avatar.Name, avatar.Level);

    public void Setup(SubUnitAvatarData avatar) => Setup(new AvatarThumbnailModel(avatar), avatar.Title, avatar.Name, level: null);
}

/// <summary>The header of one of the player's units.</summary>
public sealed class CommonMemberProfile : UnitHeader
{
    public void Setup(
        int subUnitId, WeaponType weaponType, UnitElementType elementType, string title, string name, int level,
        string overrideRawAssetsPath = "") =>
        Setup(Plain(subUnitId, weaponType, elementType, overrideRawAssetsPath), title, name, level);

    public void Setup(IPlayerUnit model)
    {
        // Without an avatar nothing is set, and the header keeps its former content.
        if (model.Avatar is { } avatar)
            Setup(avatar, model.Character.unit_level);
    }

    public void Setup(IAvatar avatar, int level) => Setup(new AvatarThumbnailModel(avatar), avatar.Title, avatar.Name, level);
}
