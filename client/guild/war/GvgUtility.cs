/*
 * Gives the war's screens their shared lookups and their ways of closing and leaving. The lookups
 * read the entity repository at each access, so no state is held here between calls.
 * CommonSubscribe watches the Vessa broker on behalf of one site's screen and ends by calling that
 * screen back. BackToMap unwinds a site's screens and hands the map the changed site, while
 * GoToMap lets a connected session end before it replaces the views.
 */
using static MasterData.GvgServerInternalStatus;

namespace Pellox.Town.Live.Gvg;

/// <summary>What the festival's screens share.</summary>
public static class GvgUtility
{
    const float AutoCloseWaitSeconds = 2;

    public static GvgEntity War => EntityRepository.Get<GvgEntity>();
    public static long OwnGuildId => EntityRepository.GetOrNull<GuildEntity>()?.Guild.guild_id ?? 0;
    public static int SeasonId => War.CurrentSeason?.id ?? 0;

    /// <summary>
    /// The table is filtered anew at each read, so a caller that loops should keep the array.
    /// </summary>
    public static GvgCharacterBonusData[] BonusCharacters =>
        [.. MasterDataManager.Current.GvgCharacterBonus.Where(row => row.SeasonId == SeasonId && row.WeekNumber == War.CurrentWeekNumber)];

    /// <summary>
    /// Without the test for 0, a player with no guild entity would own whatever has guild id 0,
    /// since OwnGuildId is then 0 too.
    /// </summary>
    public static bool IsOwn(long guildId) => guildId != 0 && guildId == OwnGuildId;

    public static string? GuildName(long guildId) => War.Guilds?.FirstWith(guild => guild.guild_id, guildId)?.name;

    /// <summary>The Dares have their own music; both tracks stand in the table of the screens' music.</summary>
    public static void PlayBgm(float startTime = 0)
    {
        // While either processing status lasts, whatever is playing stays.
        if (War.InternalStatus is pre_conquer_processing or conquer_processing)
            return;
        var name = War.InternalStatus is declare_war or pre_conquer ? "TownGvgMapDeclareWar" : "TownGvgMap";
        ComponentLocator.Get<BgmSwitcher>().SetupBgmForFileName(BgmSwitcher.TrackOf(name) ?? "", startTime);
    }

    /// <summary>
    /// On the own tour with a player loaded, the war's units count. Otherwise the player's sub
    /// units do, and two with the same character give its id once.
    /// </summary>
    public static int[] GetVoiceAllCharacterIds() => War is { IsOwnTour: true, Player: { } player }
        ? [.. player.UnitInfos.Select(unit => unit.CharacterId)]
        : [.. EntityRepository.Get<PlayerUnitEntity>().SubUnits
            .Select(unit => UnitAvatar.SubUnitIdToCharacterIdOrDefault(unit.character.unit_id)).Distinct()];

    /// <summary>Closes a screen about one site, once, when the site changes hands or the day moves on.</summary>
    /// <param name="onClose">Is told whether it was the owner that changed.</param>
    public static IDisposable CommonSubscribe(Component component, int siteId, Action<bool> onClose, bool isChangeBgm)
    {
        // One composite holds the subscriptions, the tap block and the timer. Disposing the
        // returned handle during the wait therefore cancels the close as well, and onClose is not
        // called.
        var (all, broker, isClosing) = (new CompositeDisposable(), GvgVessaMessageBroker.Current, false);
        On<VessaReceivedChangeOwnerMessage>(message => OnOwner(message.SiteId, hasToast: true));
        On<VessaReceivedFixedOwnerMessage>(message => OnOwner(message.SiteId, hasToast: true));
        On<VessaReceivedResponseGetSiteOverviewMessage>(message => OnOwner(message.SiteId, hasToast: false));
        On<VessaReceivedChangeInternalStatusMessage>(_ => OnStatus());
        return all.AddTo(component);

        // A message that comes while the component is hidden or already closing is dropped, not
        // kept for later.
        void On<T>(Action<T> handle) =>
            all.Add(broker.Receive<T>().Where(_ => !isClosing && component.Node.ActiveInHierarchy).Subscribe(handle));

        void OnOwner(int changedId, bool hasToast)
        {
            if (changedId == siteId)
                CloseWait(isUpdateOwner: true, hasToast && !IsMapLoaded() ? "TownGvgLandmarkDetailLayer-06" : null);
        }

        void OnStatus()
        {
            if (War.InternalStatus == post_conquer)
                Close(isUpdateOwner: false);
            else if (War.InternalStatus == declare_war)
                CloseWait(isUpdateOwner: false, "TownGvgCommonToast-StartEntry");
            else if (isChangeBgm)
                PlayBgm();
        }

        void CloseWait(bool isUpdateOwner, string? toastKey)
        {
            // Set first, so that a second message during the two seconds cannot start another
            // toast and timer.
            isClosing = true;
            if (toastKey is not null)
                component.ShowLocalizedToast(toastKey);
            all.Add(component.BlockTaps());
            all.Add(Timers.After(AutoCloseWaitSeconds, () => Close(isUpdateOwner), Clock.Unscaled));
        }

        void Close(bool isUpdateOwner)
        {
            // Disposing comes before the callback, so the tap block has ended and no later message
            // can call onClose again.
            all.Dispose();
            onClose(isUpdateOwner);
        }
    }

    /// <summary>Closes a site's screens, unless something else lies over them.</summary>
    /// <param name="updateOwnerSiteId">The site that has changed hands, or 0.</param>
    public static void BackToMap(int updateOwnerSiteId)
    {
        var director = ViewDirector.Current;
        if (director.TopView?.Name is "TownGvgBattleStatus" or "TownGvgTeamList")
            director.PopTo("TownGvgMap", includes: false, new PopAutoCloseProperties { UpdateOwnerSiteId = updateOwnerSiteId });
    }

    /// <summary>Leaves the session, if there is one, and then puts that group's map in place of all views.</summary>
    public static void GoToMap(Component from, int battleGroupId, GvgDisconnectedType reason)
    {
        if (GvgVessaHandler.Current is not { IsConnect: true } session)
        {
            Go();
            return;
        }
        var block = from.BlockTaps();
        // The wait is set up before Disconnect, since an answer published during that call would
        // otherwise be missed. It is tied to the component, so the map does not open if that is
        // destroyed first.
        GvgVessaMessageBroker.Current.Receive<VessaSuccessDisconnectedMessage>().Take(1).Subscribe(_ =>
        {
            block.Dispose();
            Go();
        }).AddTo(from);
        session.Disconnect(reason);

        void Go()
        {
            Broker.Default.Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: false));
            Broker.Default.Publish(new OpenBattleListMessage(false));
            War.UpdateWatchBattleGroupId(battleGroupId);
            ViewDirector.Current.Replace(0, "TownGvgMap", new GvgMapProperties { BattleGroupId = battleGroupId });
        }
    }

    /// <summary>Shows as many slots as there are items, and fills them.</summary>
    public static void Deal<TSlot, TItem>(this List<TSlot> slots, IReadOnlyList<TItem> items, Action<TSlot, TItem> fill)
        where TSlot : Component
    {
        // With 5 slots and 3 items, slots 0 to 2 are shown and filled, and slots 3 and 4 are
        // hidden. Items beyond the last slot are left out.
        foreach (var (index, slot) in slots.Index())
        {
            slot.Node.SetActive(index < items.Count);
            if (index < items.Count)
                fill(slot, items[index]);
        }
    }

    static bool IsMapLoaded() =>
        ViewDirector.Current.Views.OfType<BaseView>().Any(view => view.GetLayerComponentOrNull<TownGvgMapLayer>() != null);
}
