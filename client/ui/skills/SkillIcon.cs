/*
 * Shows the thumbnail of a battle, passive or link skill and reports clicks on it or its lock
 * button as messages. The Setup overloads all end in the one that stores the fields and loads the
 * picture, and a click publishes the fields as they are at that moment. What follows a click is
 * left to the broker's subscribers.
 */
namespace Pellox.Common;

/// <summary>
/// SkillLevel is null unless the icon was set up from a level row.
/// </summary>
public readonly record struct ClickSkillIconMessage(
    SkillIcon.Type Type, long Id, BattleSkillLevelData? SkillLevel, UnitPlayerSubUnit? Unit);

public readonly record struct ClickLockSkillIconMessage(SkillIcon.Type Type, long Id, UnitPlayerSubUnit? Unit);

/// <summary>A skill's picture, perhaps under a padlock. Clicks go to the <see cref="TownBroker"/>.</summary>
public sealed class SkillIcon : Component
{
    public UITextureLoader textureLoader = null!;
    public CommonPushButton button = null!;
    public Node goLockIcon = null!;
    public CommonPushButton lockButton = null!;

    Type type;
    long skillId;
    BattleSkillLevelData? skillLevel;
    UnitPlayerSubUnit? unit;

    /// <summary>
    /// Battle has the value 0, on which MemberSkillCellModel relies for battle skills; another
    /// first member would change their type.
    /// </summary>
    public enum Type { Battle, Passive, LinkSkill }

    /// <summary>The empty skill id leaves an empty place.</summary>
    public void Setup(Type type, long skillId, bool isFadeAnimation = true) => Setup(null, type, skillId, isFadeAnimation);

    public void Setup(BattleSkillLevelData skillLevel, UnitPlayerSubUnit? unit, bool isFadeAnimation = true)
    {
        Setup(unit, Type.Battle, skillLevel.BattleSkillId, isFadeAnimation);
        // Must follow the call above, which resets the field to null.
        this.skillLevel = skillLevel;
    }

    public void Setup(UnitPlayerSubUnit? unit, Type type, long skillId, bool isFadeAnimation = true)
    {
        (this.unit, this.type, this.skillId, skillLevel) = (unit, type, skillId, null);
        // An empty skill id skips the lookup and its error log. A missing row is logged and also
        // gives null, so in both cases the picture is hidden.
        var thumbnailId = skillId == SkillConstants.EmptySkillId ? null : FindThumbnailId();
        textureLoader.Node.SetActive(thumbnailId is not null);
        if (thumbnailId is not null)
            textureLoader.Show(PathType.BattleSkillThumbnail, thumbnailId, isResumeReload: false, isFadeAnimation);
    }

    public void SetLockActive(bool isActive) => goLockIcon.SetActive(isActive);

    protected override void OnCreated()
    {
        button.OnClickUp.Subscribe(_ => Publish(new ClickSkillIconMessage(type, skillId, skillLevel, unit))).AddTo(this);
        lockButton.OnClickUp.Subscribe(_ => Publish(new ClickLockSkillIconMessage(type, skillId, unit))).AddTo(this);
    }

    void Publish<T>(T message)
    {
        // An empty place still has its buttons, but their clicks are not passed on.
        if (skillId != SkillConstants.EmptySkillId)
            TownBroker.Current.Publish(message);
    }

    /// <summary>
    /// Battle skills are looked up by the long id, the other two by an int, hence the casts. The
    /// last arm serves LinkSkill and would also take a type added later.
    /// </summary>
    int? FindThumbnailId() => type switch
    {
        Type.Battle => MasterDataManager.Current.BattleSkill.FirstOrDefaultWithErrorLog(skillId)?.ThumbnailId,
        Type.Passive => MasterDataManager.Current.PassiveSkill.FirstOrDefaultWithErrorLog((int)skillId)?.ThumbnailId,
        _ => MasterDataManager.Current.LinkSkill.FirstOrDefaultWithErrorLog((int)skillId)?.ThumbnailId,
    };
}
