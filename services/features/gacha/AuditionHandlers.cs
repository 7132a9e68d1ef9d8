/*
 * Answers what a player can look at without calling: the menus, the details of one menu, the pages
 * of odds and the history. Menus tests the first audition of each menu against the clock and,
 * where needed, the player's card. The Detail methods turn the auditions of one menu and type into
 * bills, which give the answer in that type's own form. The Odds methods look up one audition and
 * let OddsPage write out its whole menu. Feature changes the card itself, since it sets the lineup
 * that the tiers lead to.
 */
using static Korvane.Network.Apis.GachaType;

namespace Korvane.Services;

/// <summary>What there is to see at the auditions.</summary>
static class AuditionHandlers
{
    public static GachaListResponse List(GachaListRequest request, Call call) => new() { menu_groups = Menus(call) };

    /// <summary>
    /// DistinctBy keeps the first audition of each menu, so the end, the tiers, the limit and the
    /// free calls shown for a menu are those of that one alone. A seasonal audition stays listed
    /// when it is used up, while one that is not seasonal disappears. CardOf is asked only for the
    /// latter, and on the way creates a missing card or clears a tier count whose week is over.
    /// </summary>
    public static GachaMenuMenuGroup[] Menus(Call call) => [..
        from audition in Audition.All.DistinctBy(audition => audition.MenuId)
        where audition.IsOpen(call.Now) && (audition.IsSeasonal || !Calling.IsUsedUp(audition, call.Player.CardOf(audition, call.Now)))
        let gratis = audition.Offers.Where(call.Player.HasGratis).Select(offer => offer.Gratis)
        select new GachaMenuMenuGroup
        {
            id = audition.MenuId,
            gacha_type = (int)audition.Type,
            gacha_pickup_type = (int)audition.PickupType,
            catalog_equipment_set_id = audition.PropSetId,
            start_at = Season.CurrentStart.ToISOString(),
            end_at = GachaTerm.OnTheWire(audition.EndAt),
            next_reset_at = audition.Tiers is [] ? "" : GachaTerm.NextWeek(call.Now).ToISOString(),
            is_free_playable = gratis.Contains(Gratis.Daily),
            is_free_playable_advertisement = gratis.Contains(Gratis.Video),
            is_probability_hide = audition.IsCertain,
        }];

    public static GachaSwitchingGachaDetailResponse Detail(GachaSwitchingGachaDetailRequest request, Call call) =>
        new() { gacha_list = [.. Bills(request.menu_group_id, switching_gacha, call).Select(bill => bill.Switching())] };

    public static GachaStepupGachaDetailResponse Detail(GachaStepupGachaDetailRequest request, Call call) =>
        new() { gacha_list = [.. Bills(request.menu_group_id, stepup_gacha, call).Select(bill => bill.Stepup())] };

    public static GachaRankupGachaDetailResponse Detail(GachaRankupGachaDetailRequest request, Call call) =>
        new() { gacha_list = [.. Bills(request.menu_group_id, rankup_gacha, call).Select(bill => bill.Rankup())] };

    public static GachaDuplicationGachaDetailResponse Detail(GachaDuplicationGachaDetailRequest request, Call call) =>
        new() { gacha_list = [.. Bills(request.menu_group_id, duplication_gacha, call).Select(bill => bill.Duplication())] };

    public static GachaSharedBoxGachaDetailResponse Detail(GachaSharedBoxGachaDetailRequest request, Call call) =>
        new() { gacha_list = [.. Bills(request.menu_group_id, shared_box_gacha, call).Select(bill => bill.Shared())] };

    /// <summary>
    /// The lineup settles who is featured, and whoever is featured is left out of the equal shares
    /// of their frame, so the odds can differ between lineups.
    /// </summary>
    public static GachaSwitchingGachaRateResponse Odds(GachaSwitchingGachaRateRequest request, Call call) =>
        new() { html = new OddsPage(call).Of(Audition.Named(request.menu_item_id, switching_gacha, call), request.lineup_id) };

    public static GachaStepupGachaRateResponse Odds(GachaStepupGachaRateRequest request, Call call) =>
        new() { html = new OddsPage(call).Of(Audition.Named(request.menu_item_id, stepup_gacha, call), request.lineup_id) };

    public static GachaRankupGachaRateResponse Odds(GachaRankupGachaRateRequest request, Call call) =>
        new() { html = new OddsPage(call).Of(Audition.Named(request.menu_item_id, rankup_gacha, call), request.lineup_id) };

    /// <summary>
    /// No lineup is passed on, so the page uses lineup 1, the same that CallHandlers plays for this
    /// type.
    /// </summary>
    public static GachaDuplicationGachaRateResponse Odds(GachaDuplicationGachaRateRequest request, Call call) =>
        new() { html = new OddsPage(call).Of(Audition.Named(request.menu_item_id, duplication_gacha, call)) };

    public static GachaSharedBoxGachaRateResponse Odds(GachaSharedBoxGachaRateRequest request, Call call) =>
        new() { html = new OddsPage(call).Of(Audition.Named(request.menu_item_id, shared_box_gacha, call)) };

    /// <summary>Another prize means beginning at the lowest tier.</summary>
    public static GachaRankupGachaChangeLineupGroupResponse Feature(GachaRankupGachaChangeLineupGroupRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, rankup_gacha, call);
        var card = call.Player.CardOf(audition, call.Now);
        // The prizes are compared, not the lineup ids: moving to a lineup with the same prize
        // leaves the card as it is. With 30 calls counted, a move to another prize starts again
        // from 0.
        if (audition.FeaturedIn(request.to_lineup_group_id) != audition.FeaturedIn(card.Lineup))
            (card.Lineup, card.TierCalls) = (request.to_lineup_group_id, 0);
        return new() { gacha_list = [new AuditionBill(audition, call).Rankup()] };
    }

    /// <summary>
    /// Drawn.NoteIn already keeps the list newest first and at most 100 long, so nothing is sorted
    /// or cut here. The goods are the prize as it was won, before any conversion.
    /// </summary>
    public static GachaHistoryResponse History(GachaHistoryRequest request, Call call) => new()
    {
        histories = [.. call.Player.AuditionHistory.Select(drawn => new GachaHistory
        {
            appearance_source_type = (int)drawn.Source,
            gacha_name = drawn.NameKey,
            inserted_at = drawn.At.ToISOString(),
            item_entity = drawn.Goods.ToRecord(),
        })],
    };

    static IEnumerable<AuditionBill> Bills(int menuId, GachaType type, Call call) =>
        Audition.OfMenu(menuId, type, call).Select(audition => new AuditionBill(audition, call));
}
