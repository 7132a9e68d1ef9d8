using Korvane.Town.Member.Top;
using Korvane.Town.Mission;

namespace Korvane.Town;

/// <summary>Leads to where an errand is done. Sheets come over the list; places take over from it, or are returned to.</summary>
public static class MissionTransition
{
    public static void TransitionView(Component component, MissionTransitionType type, int optionId)
    {
        switch (type)
        {
            case MissionTransitionType.charge:
                ViewDirector.Current.Push(RealMoneyShopUtility.GetViewName());
                break;
            case MissionTransitionType.raid:
                OpenList(new OpenBattleListMessage(IsOpen: true));
                break;
            case MissionTransitionType.guild when PlayerRankBonusType.unlock_guild.IsLocked():
                component.ShowLocalizedToast("FeatureLockMessage");
                break;
            case MissionTransitionType.guild:
                GoTo("TownGuildTop");
                break;
            case MissionTransitionType.shop:
                ShopLink.Open(component, ShopMenuType.shop, optionId);
                break;
            case MissionTransitionType.profile:
                ViewDirector.Current.Push("TownMyProfile");
                break;
            case MissionTransitionType.profile_select_icon:
                ViewDirector.Current.Push("TownSelectProfileThumbnail");
                break;
            case MissionTransitionType.inventory:
                GoTo("TownInventory");
                break;
            case MissionTransitionType.inventory_remake_design:
                ViewDirector.Current.Push("TownInventoryRemakeDialog");
                break;
            case MissionTransitionType.produce:
                GoTo("TownProduce");
                break;
            case MissionTransitionType.archive:
                GoTo("TownArchive");
                break;
            case MissionTransitionType.member:
                GoTo("TownMember", TownMemberProperties.On(FinestOf(optionId)));
                break;
            case MissionTransitionType.member_library:
                ViewDirector.Current.Push("TownMemberLibraryDialog");
                break;
            case MissionTransitionType.option:
                OpenList(new OpenOtherListMessage(IsOpen: true));
                break;
            case MissionTransitionType.member_style:
                Log.Error($"{type} 遷移先が未実装、またはMissionTransitionに対応処理が書かれていません。");
                break;
        }
    }

    /// <summary>Returns to the place if it is on the stack, and otherwise makes it the only view.</summary>
    public static void Arrive(string viewName, Properties? properties = null)
    {
        if (ViewDirector.Current.Views.Any(view => view.Name == viewName))
            ViewDirector.Current.PopTo(viewName, properties: properties);
        else
            ViewDirector.Current.Replace(0, viewName, properties);
        OnTransitionMessage();
    }

    static void OnTransitionMessage()
    {
        Broker.Default.Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: false));
        Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: false));
        Broker.Default.Publish(new OpenBattleListMessage(IsOpen: false));
    }

    // The menu's lists lie below every sheet, the Tour Book among them.
    static void OpenList<T>(T message) => AfterClosing(() =>
    {
        // After a lost Finale the errands stand in the place of the fight, with no screen below them.
        if (ViewDirector.Current.Views.LastOrDefault(view => view is not PopupView) is { } screen)
            ViewDirector.Current.PopTo(screen.Name);
        else
            ViewDirector.Current.Replace("TownProduce");
        ViewDirector.Current.StartRoutine(PublishWhenIdle(message));
    });

    // A list takes its blurred picture as it opens, so the screen must be back by then.
    static IEnumerator PublishWhenIdle<T>(T message)
    {
        yield return Wait.Until(() => ViewDirector.Current.IsIdle);
        Broker.Default.Publish(message);
    }

    static void GoTo(string viewName, Properties? properties = null) => AfterClosing(() => Arrive(viewName, properties));

    static UnitPlayerSubUnit? FinestOf(int unitId) => EntityRepository.Get<PlayerUnitEntity>().SubUnits
        .Where(unit => unit.character.unit_id == unitId).MaxBy(unit => unit.character.total_battle_point);

    static void AfterClosing(Action action) => TownBroker.Current.Publish(new MissionTransitionAfterMessage(action));
}
