/*
 * Tests what the screen shows at the moment of the check: the view on top, the properties it
 * carries, or the menu lists. The manager already checks again after each view transition, so only
 * changes within a view need a message that calls Trigger.
 */
using Korvane.Common.Equipment;
using Korvane.Common.GlobalMenu;
using Korvane.Town.Member.Top;

namespace Korvane.Tutorial.Sequences.Conditions;

// What is on the screen.
public sealed class TransitionView : BaseCondition
{
    public List<string> viewNames = [];

    /// <summary>
    /// An empty list never holds. PlayEvents tests this once more before it begins, in case the
    /// player has moved on.
    /// </summary>
    public override bool IsMeetCondition() => TopView is { } view && viewNames.Contains(view.Name);
}

public sealed class IsSelectSubUnitInMemberTop : BaseCondition
{
    public override bool IsMeetCondition() => TopView?.Properties is TownMemberProperties { CurrentModel.SubPlayerUnit.Unit: not null };

    protected override void Initialize() => On<AvatarThumbnailClickMessage>(_ => Trigger());
}

public sealed class OpenCustomizableEquipmentDialog : BaseCondition
{
    public override bool IsMeetCondition() => TopView?.Properties is CommonEquipmentDialogProperties shown
        && EntityRepository.GetOrNull<PlayerEquipmentEntity>() is { } owned
        && owned.Equipments.Any(piece => piece.player_equipment_id == shown.PlayerEquipmentId && piece.Customizable);
}

/// <summary>One of the menu's lists is open, and the menu itself does not lie over it.</summary>
public abstract class OpenMenuList<TList, TMessage> : BaseCondition where TList : MenuList
{
    static bool IsMenuOn => Scenes.Find<SwitchMenuButtons>() is { IsCurrentOn: true };

    /// <summary>
    /// The list must be open, with neither a popup on top nor the menu switched on. A menu that is
    /// not found counts as off.
    /// </summary>
    public override bool IsMeetCondition() =>
        TopView is not PopupView && Scenes.Find<TList>() is { IsCurrentOpen: true } && !IsMenuOn;

    protected override void Initialize()
    {
        On<TMessage>(_ => Trigger());
        // Switching the menu changes the result although the list itself stays as it was.
        On<ForceSwitchGlobalMenuMessage>(_ => Trigger());
    }
}

public sealed class OpenManagement : OpenMenuList<PreparationList, OpenPreparationListMessage>;

public sealed class OpenLive : OpenMenuList<BattleList, OpenBattleListMessage>;
