/*
 * Runs the dialog for giving and taking guild gifts. InitializeOnce wires the cells, messages and
 * buttons, then fetches both lists and opens the dialog when both are there. Single clicks and the
 * bulk buttons meet in Send and Receive, whose replies change the lists and end in Refresh. The
 * grids read the lists by index, so whatever changes a list must call Refresh afterwards.
 */
namespace Korvane.Town.Guild;

/// <summary>
/// The values are cast to and from the dialog's tab indexes, so their order must match that of the
/// tabs: Send is 0, Receive is 1.
/// </summary>
public enum GiftTabType { Send, Receive }

/// <summary>The Sharing Basket: those to whom the player can still give today, and what waits for the player.</summary>
public sealed class TownGuildGiftDialogLayer : ViewLayer
{
    const string TabKey = "KeyTab";

    /// <summary>
    /// Errors that show the list of mates to be out of date. OnSendError answers them by fetching
    /// it again.
    /// </summary>
    static readonly ErrorNameType[] SendErrors =
    [
        ErrorNameType.KorvaneGuildTargetMemberNotSameGuildError,
        ErrorNameType.KorvaneGuildSendGiftNotFoundError,
        ErrorNameType.KorvaneGuildTargetNotInGuildError,
    ];

    public CommonUniqueDialog dialog = null!;
    public CommonItemThumbnail giftThumbnail = null!;
    public Text giftText = null!;
    public Text giftLimitText = null!;
    public Node goCampaign = null!;
    public InfiniteGridScroll sendScroll = null!;
    public Node goSendEmptyMessage = null!;
    public Node goSendBadge = null!;
    public InfiniteGridScroll receiveScroll = null!;
    public Node goReceiveEmptyMessage = null!;
    public CommonBadge receiveBadge = null!;
    public int shopMenuId = 2007;

    /// <summary>
    /// Held while a page is on its way, so that reaching the end of the scroll again doesn't ask
    /// for the same page twice.
    /// </summary>
    readonly Holders paging = new();
    List<GuildGuildMember> sendPlayers = [];
    List<GuildGuildGift> receivePlayers = [];
    /// <summary>
    /// The total as the server counts it, which may be more than the gifts loaded so far.
    /// </summary>
    int receivePlayerCount;
    /// <summary>
    /// Null while no gift is in its period. The member cells then keep to name and rank.
    /// </summary>
    GuildGiftData? gift;

    public void OpenShop() => ShopLink.Open(this, ShopMenuType.exchange, shopMenuId);

    protected override void InitializeOnce()
    {
        SetupGift();
        // The lambdas read the fields whenever a cell is filled, so the lists may be replaced by
        // new ones without wiring the grids again.
        sendScroll.Fill<GuildGiftCell>(cell => cell.Setup(sendPlayers[cell.Index], gift));
        receiveScroll.Fill<GuildGiftCell>(cell => cell.Setup(receivePlayers[cell.Index]));
        receiveScroll.Settings.OnScrollToEndPosition.AddListener(RequestNextPage);
        // If the mate has left the list in the meantime, FindAll returns nothing and Send only
        // shows a toast.
        TownBroker.Current.Subscribe<RequestGiftSendMessage>(message =>
            Send(sendPlayers.FindAll(mate => mate.player_id == message.PlayerId && mate.world_id == message.WorldId))).AddTo(this);
        TownBroker.Current.Subscribe<RequestGiftReceiveMessage>(message => Receive([message.ReceiveGiftId])).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, () => Send(sendPlayers));
        // Takes the first loaded gifts in list order, up to the limit in the common settings.
        dialog.OnAnswer(ButtonType.Normal2, () =>
            Receive([.. receivePlayers.Take(CommonSettingType.max_receive_gift.ToValue()).Select(one => one.receive_gift_id)]));
        // Each tab has its own bulk button, shown while that tab is open: Normal1 for giving,
        // Normal2 for taking.
        dialog.OnTabChanged.AddListener((index, isOpen) =>
            dialog.GetCommonDialogButton(index == (int)GiftTabType.Send ? ButtonType.Normal1 : ButtonType.Normal2)?.Node.SetActive(isOpen));
        dialog.OnClosed.AddListener(() => CloseView());
        // The second request waits for the first, and the dialog for both, because the starting
        // tab depends on both lists.
        this.SendFirst(new GuildGiftSendListRequest(), toSend => this.SendFirst(new GuildGiftReceiveListRequest(), waiting =>
        {
            sendPlayers = [.. toSend.target_members];
            var isOnlyToTake = sendPlayers is [] && waiting.receive_gifts is not [];
            // A remembered tab wins. Otherwise, with nobody to give to and three gifts waiting, it
            // starts on Receive; with both lists empty, on Send.
            var tab = Properties.Get(TabKey, isOnlyToTake ? GiftTabType.Receive : GiftTabType.Send);
            dialog.Open(new Parameters { StartTabIndex = (int)tab });
            dialog.GetCommonDialogButton(tab == GiftTabType.Send ? ButtonType.Normal2 : ButtonType.Normal1)?.Node.SetActive(false);
            ShowWaiting(waiting.receive_gifts, waiting.receive_gifts_count);
        }));
    }

    /// <summary>
    /// Kept in the properties, where InitializeOnce looks for it when the layer is set up again.
    /// </summary>
    protected override void OnLayerPause() => Properties.Set(TabKey, (GiftTabType)dialog.ViewTabIndex);

    void SetupGift()
    {
        // Periods can overlap, so the highest priority decides, and the first row wins a tie.
        // MaxBy gives null if no row is left.
        gift = MasterDataManager.Current.GuildGift.Where(row => row.IsWithInPeriod).MaxBy(row => row.Priority);
        goCampaign.SetActive(gift is { IsDefault: false });
        giftLimitText.Node.SetActive(gift is { HasEndAt: true });
        if (gift is null)
            return;
        giftThumbnail.SetGuildThumbnail(gift.ThumbnailId);
        giftText.Value = string.Join('\n', gift.Items.Select(item =>
            LocalizationText.Format("TownGuildGiftDialogLayer-TodayGift", item.Name, item.ItemQuantity)));
        if (gift.HasEndAt)
            giftLimitText.Value = TimeUtility.GetRemainingTimeString(ServerDateTime.MoveToServerTimeZone(gift.EndAt));
    }

    /// <summary>
    /// Replaces the loaded gifts and the total together. Pages can overlap if the server's list
    /// shifts between two requests, so repeated ids are dropped and the first is kept.
    /// </summary>
    void ShowWaiting(IEnumerable<GuildGuildGift> gifts, int count)
    {
        (receivePlayers, receivePlayerCount) = ([.. gifts.DistinctBy(one => one.receive_gift_id)], count);
        Refresh();
    }

    void Refresh()
    {
        var (canSend, canReceive) = (sendPlayers.Count > 0, receivePlayers.Count > 0);
        sendScroll.Setup(sendPlayers.Count);
        receiveScroll.Setup(receivePlayers.Count);
        goSendEmptyMessage.SetActive(!canSend);
        goReceiveEmptyMessage.SetActive(!canReceive);
        goSendBadge.SetActive(canSend);
        // Counts what waits on the server, loaded or not, while the button below depends on what
        // is loaded.
        receiveBadge.SetCount(receivePlayerCount);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, canSend);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal2, canReceive);
        // Passes the result on to the guild entity, so that its gift flag follows each change made
        // here.
        GuildUtility.MyGuild.UpdateHasGift(canSend || canReceive);
    }

    void RequestNextPage()
    {
        // With 20 of 45 gifts loaded, the next request starts at offset 20; at 45 of 45 there is
        // nothing left to ask for.
        if (receivePlayers.Count >= receivePlayerCount || paging.Any)
            return;
        this.Send(
            new GuildGiftReceiveListRequest { offset = receivePlayers.Count },
            page => ShowWaiting(receivePlayers.Concat(page.receive_gifts), page.receive_gifts_count)).Holding(paging.Hold(this));
    }

    void Send(List<GuildGuildMember> mates)
    {
        // An empty list gets a toast in place of a request, which covers the bulk button too.
        if (mates is [])
            this.ShowLocalizedToast("guild.basket.all_given");
        else
            this.Send(new GuildGiftSendRequest { target_guild_members = [.. mates] }, OnSent, OnSendError);
    }

    void OnSent(GuildGiftSendResponse response)
    {
        // Removes only those whom the server reports as served, so after a partial success the
        // others can still be given to. Both ids must match.
        sendPlayers.RemoveAll(mate =>
            response.sent_members.Any(sent => sent.player_id == mate.player_id && sent.world_id == mate.world_id));
        this.ShowLocalizedToast(response.sent_members.Length == 1 ? "guild.basket.given" : "guild.basket.given_all");
        GuildUtility.MyGuild.ReserveUpdateGuildInfo();
        Refresh();
    }

    void OnSendError(ErrorData error)
    {
        // Other errors get no toast and no reload from this handler.
        if (!SendErrors.Contains(error.NameType))
            return;
        this.ShowLocalizedToast("guild.basket.not_given");
        this.Send(new GuildGiftSendListRequest(), list =>
        {
            sendPlayers = [.. list.target_members];
            Refresh();
        });
    }

    void Receive(int[] ids)
    {
        if (ids is [])
            this.ShowLocalizedToast("guild.basket.nothing");
        else
            this.Send(new GuildGiftReceiveRequest { target_receive_gift_ids = ids }, OnReceived, OnReceiveError);
    }

    void OnReceived(GuildGiftReceiveResponse response)
    {
        response.updated_items.ShowAsToast(
            LocalizationText.Format("guild.basket.taken", response.received_guild_gifts.Sum(one => one.count)));
        // The reply brings the list as it is after the taking. It replaces all loaded pages, hence
        // the scroll back to the top.
        ShowWaiting(response.receive_gifts, response.receive_gifts_count);
        receiveScroll.ScrollToTop();
    }

    void OnReceiveError(ErrorData error)
    {
        if (error.NameType != ErrorNameType.KorvaneGuildReceiveGiftNotFoundError)
            return;
        this.ShowLocalizedToast("guild.basket.not_taken");
        // Asked for without an offset, so pages loaded earlier are dropped and come back by
        // scrolling.
        this.Send(new GuildGiftReceiveListRequest(), page => ShowWaiting(page.receive_gifts, page.receive_gifts_count));
    }
}
