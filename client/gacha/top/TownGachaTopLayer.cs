/*
 * Loads the list of open gacha menus, keeps the chosen one, and steps aside while the result of a
 * draw is shown. RequestMenuGroups fetches the list, ShowMenus filters it and picks a menu, and
 * SelectMenu records the choice and loads its details; a press in the side menu enters at
 * SelectMenu by message. After a draw Properties.IsGachaExecuted holds back reloads and resume
 * steps until ReturnFromResult clears it and asks for the list again. Properties also carries the
 * list and details over a pause.
 */
using Korvane.Town.Gacha.Messages;
using Korvane.Town.Gacha.Top;

namespace Korvane.Town.Gacha;

/// <summary>
/// The auditions: their posters, and the chosen one on the stage. A draw hands the screen to the result, and gets it back.
/// </summary>
public sealed partial class TownGachaTopLayer : TownGachaLayerBase<TownGachaTopProperties>
{
    public TutorialGachaInfo tutorialGachaInfo = null!;

    /// <summary>All of the screen.</summary>
    public Node contentRoot = null!;

    public GachaTopSideMenu sideMenu = null!;
    public CommonPushButton backButton = null!;

    /// <summary>Stands in place of a gacha when none is open, or its details could not be had.</summary>
    public Node emptyRoot = null!;

    public CommonPushButton retryButton = null!;

    /// <summary>They clear the stage for the play.</summary>
    public List<Tween> startAnimations = [];

    GachaMenuMenuGroup[] menuGroups = [];
    GachaMenuMenuGroup? selectMenuGroup;
    Hold? sameDay;
    /// <summary>
    /// Set while the list is fetched again after a refusal and cleared when details arrive, so that
    /// repeated refusals can't go on requesting forever.
    /// </summary>
    bool isRecovering;

    protected override GachaSceneType GachaSceneType => GachaSceneType.Top;
    protected override GachaPickupType GachaPickupType => selectMenuGroup?.GachaPickupType ?? default;

    protected override void InitializeOnce()
    {
        // The result has looked into the bag first; whoever else does should find the top screen's.
        View?.Properties = Properties;
        base.InitializeOnce();
        Broker.Default.Publish(new CurrentGachaSceneNotificationMessage(GachaSceneType.Top));
        backButton.OnClickUp.AddListener(() => CloseView());
        retryButton.OnClickUp.AddListener(RequestMenuGroups);
        On<UpdateSelectSideMenuMessage>(message => SelectMenu(message.Id));
        On<GachaTopDisableMessage>(_ => contentRoot.SetActive(false));
        On<GachaTopEnableMessage>(message => ReturnFromResult(message.MenuId));
        On<ChangedFreeTimeMessage>(message =>
        {
            // A countdown on the result screen, or one that ends after a draw, must not reload
            // this screen while it is hidden.
            if (message.CurrentGachaScene == GachaSceneType.Top && !Properties.IsGachaExecuted)
                ReloadDetails();
        });
        InitializeDetail();
        InitializeLinks();
        HideDetail();
    }

    protected override void OnLayerEnter() => GachaCache.ClearGachaEntity();

    protected override void OnLayerAppearOnce()
    {
        contentRoot.SetActive(!Properties.IsGachaExecuted);
        if (Properties.IsGachaExecuted)
            return;
        Properties.CurrentGachaSceneType = GachaSceneType.Top;
        // One kept detail is enough for this pattern; a null or empty array leads to a request.
        if (Properties is not { MenuGroups: { } kept, DetailModels: [_, ..] details })
        {
            RequestMenuGroups();
            return;
        }
        ShowMenus(kept);
        ShowDetails(details, Array.Find(details, detail => detail.MenuItemId == Properties.SelectDetailMenuItemId) ?? details[0]);
    }

    protected override void OnLayerPause()
    {
        if (!Properties.IsGachaExecuted && selectDetailModel is not null)
            Keep(menuGroups, detailModels, selectDetailModel.MenuItemId);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The view that closed may name another menu. The change goes through the side menu so
        // that its selection moves along, and its message then reaches SelectMenu.
        if (properties is TownGachaTopProperties { MenuId: var menuId } && !Properties.IsGachaExecuted && menuId != selectMenuGroup?.id)
            sideMenu.ChangeSideMenu(menuId);
    }

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        if (!Properties.IsGachaExecuted)
            base.OnFinishResumeAnimationFrom(viewName, properties);
    }

    protected override void OnClickGacha(ClickGachaMessage message)
    {
        // Must come before the base call, so that SelectDetailModel answers with the piece that
        // owns the pressed payment.
        if (IsEquipmentSet)
            selectDetailModel = Array.Find(detailModels, detail => detail.FindPayment(message.UnitId) is not null);
        (Properties.IsCheckedConfirmation, Properties.EndAt) = (false, selectMenuGroup?.EndAt ?? default);
        base.OnClickGacha(message);
    }

    protected override void OnGachaExecuted(ResultModel result)
    {
        // The counts come from the list fetched before this draw. With 1 in this menu and 0
        // elsewhere the sum is 1 and the badge goes; with 1 in a second menu it is 2 and the badge
        // stays.
        if (selectMenuGroup is { is_free_playable: true } && menuGroups.Sum(group => group.FreePlayableTypeCount) == 1)
            Broker.Default.Publish(new ShowBadgeForGacha(false));
        Properties.IsGachaExecuted = true;
        Keep(null, null, 0);
        // A hold that is still there is reused, since ReturnFromResult disposes just the one in
        // this field.
        sameDay ??= this.SuppressNextDay();
        RoutineRunner.Run(HandOver(new(result, selectMenuGroup!, IsEffectAllSkip, Properties.IsCheckedConfirmation)), this);
    }

    // If the fresh list leads to the same refusal, it is left at that.
    protected override void OnOutOfTermError()
    {
        if (isRecovering)
            return;
        isRecovering = true;
        RequestMenuGroups();
    }

    protected override void OnSharedBoxesChanged() => ReloadDetails();

    IEnumerator HandOver(ShowGachaResultMessage message)
    {
        // Both blocks last until the routine ends, so taps are still off when the message is
        // published.
        using var quiet = this.SuppressStillNotice();
        using var blocked = this.BlockTaps();
        if (!message.IsEffectAllSkip)
        {
            startAnimations.ForEach(tween => tween.PlayAnimation());
            yield return Wait.While(() => startAnimations.Exists(tween => tween.IsMoving));
        }
        TownBroker.Current.Publish(message);
    }

    void ReturnFromResult(int menuId)
    {
        sameDay?.Dispose();
        sameDay = null;
        (Properties.MenuId, Properties.IsGachaExecuted, Properties.CurrentGachaSceneType) = (menuId, false, GachaSceneType.Top);
        contentRoot.SetActive(true);
        startAnimations.ForEach(tween => tween.Rewind());
        // ShowMenus finds the menu again by the MenuId set above, so this call comes last.
        RequestMenuGroups();
    }

    void Keep(GachaMenuMenuGroup[]? groups, DetailModelBase[]? details, int menuItemId) =>
        (Properties.MenuGroups, Properties.DetailModels, Properties.SelectDetailMenuItemId) = (groups, details, menuItemId);

    void RequestMenuGroups()
    {
        GachaCache.ClearGachaEntity();
        Keep(null, null, 0);
        HideDetail();
        this.Send(new GachaListRequest(), response =>
        {
            ShowMenus(response.menu_groups);
            ComponentLocator.Get<GachaSaveManager>().Remove([.. menuGroups.Select(group => group.id)]);
            // Setting up the side menu publishes nothing, so the details are asked for here.
            // Without menus the id is 0, no group matches, and the empty view appears.
            SelectMenu(selectMenuGroup?.id ?? 0);
        }, ShowErrorToast, ShowEmpty);
    }

    void ShowMenus(GachaMenuMenuGroup[] groups)
    {
        menuGroups = Array.FindAll(groups, group => tutorialGachaInfo.CanViewMenu(group.id));
        // The menu named in Properties comes first, then one meant for a newcomer's first call,
        // then the first in the list; an empty list gives null.
        selectMenuGroup = Array.Find(menuGroups, group => group.id == Properties.MenuId)
            ?? Array.Find(menuGroups, group => tutorialGachaInfo.IsFirstCall(group.id)) ?? menuGroups.FirstOrDefault();
        sideMenu.Setup(menuGroups, selectMenuGroup);
    }

    void SelectMenu(int menuId)
    {
        selectMenuGroup = Array.Find(menuGroups, group => group.id == menuId);
        Properties.MenuId = menuId;
        RequestDetails(older: null);
    }
}
