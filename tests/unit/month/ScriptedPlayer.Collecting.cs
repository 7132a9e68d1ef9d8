/*
 * Claims what the scripted player has earned and spends part of it on auditions, shops and
 * tickets. The methods share one pattern: Ask for a list, filter it by what is due or affordable,
 * and send the claim through Do with the Feature it belongs to. Lists that refill are read again
 * until they are empty, so those loops end only because a claim takes its entries off the list.
 * Holdings are looked up at the moment of each decision, not handed from method to method.
 */
using Korvane.Town.Gacha;
using Korvane.Town.Present;
using Pellox.Common;
using LimitedGachaDetailModel = Pellox.Town.LimitedGacha.LimitedGachaDetailModel;

namespace Korvane.Tests;

// What is there for the taking, and what it is spent on.
public abstract partial class ScriptedPlayer
{
    const int FeaturedAudition = 1, OpenAudition = 2;
    const int DailyBasket = 1, BodkinsCorner = 3;
    const int SignboardRed = 106, DuetSheets = 303;

    /// <summary>Features that pay by post, and a word of their notes.</summary>
    static readonly (Feature Feature, string Word)[] Senders = [(Feature.LampRound, "Lamp Round"), (Feature.SquareFestival, "Festival")];

    void CollectAtHome()
    {
        var home = Ask(new HomeRequest());
        // The pattern fails on a missing gift as well as on one tied to an advertisement, and in
        // both cases no request is sent.
        if (Tables.HomeReward.FirstOrDefault(home.home_reward.receivable_home_reward_id) is { IsAdvertisementReward: false } gift)
            Do(Feature.HomeGift, new HomeRewardReceiveRequest { home_reward_id = gift.Id });
        foreach (var book in home.mission_pass_campaign_badge_list.Where(book => book.has_unreceived_reward))
            CollectTheTourBook(book.campaign_id);
        if (Me.HasVipReward)
            Ask(new VipLevelRewardRequest());
        // Parcels come before boxes, so that a box that arrives by post can be opened on the same
        // visit.
        CollectParcels();
        OpenBoxes();
    }

    void CollectTheTourBook(int id)
    {
        var book = Ask(new MissionPassTopRequest { campaign_id = id }).campaign;
        // A step is due once the points reach its total: with 300 points the steps at 100 and 300
        // count, and the one at 400 does not. Premium prizes and those already received are taken
        // out, so the request names only what is still open.
        var due = book.steps.Where(step => step.total_point <= book.total_point).SelectMany(step => step.rewards)
            .Where(prize => !prize.is_premium_reward).Select(prize => prize.reward_id).Except(book.received_reward_ids);
        Do(Feature.TourBook, new MissionPassReceiveRewardRequest { campaign_id = id, reward_ids = [.. due] });
    }

    void CollectParcels()
    {
        foreach (var tab in Enum.GetValues<PresentTabType>())
        {
            // Each tab is asked for again after every receipt, so one that shows only part of its
            // parcels at a time is emptied too.
            while (Ask(new PresentListRequest { type = (int)tab }).presents is [_, ..] parcels)
            {
                Do(Feature.Parcels, new PresentReceiveRequest { type = (int)tab, present_ids = [.. parcels.Select(parcel => parcel.id)] });
                // The text of the parcel is the only link back to these features. TryAdd keeps the
                // earliest day when later parcels carry the same word.
                foreach (var sender in Senders.Where(sender => parcels.Any(parcel => parcel.message.Contains(sender.Word))))
                    FirstPaid.TryAdd(sender.Feature, Today.Number);
            }
        }
    }

    void CollectErrands()
    {
        Collect(ReadErrands);
        // Read after the general errands are collected, so the badges are those that stand once
        // these rewards are in.
        var home = Ask(new HomeRequest());
        foreach (var open in home.opened_campaign_missions.Where(campaign => campaign.is_show_badge))
            Collect(() => ReadCampaign(open.schedule_id));
        foreach (var open in home.pickup_missions.Where(pickup => pickup.is_show_badge))
            Collect(() => Ask(new MissionPickupListRequest { schedule_id = open.schedule_id }).pickup.entities);
    }

    MissionListEntity[] ReadErrands()
    {
        var list = Ask(new MissionListRequest());
        // The point rewards are listed beside the errands that fill them, so one loop in Collect
        // picks up both.
        return
        [
            .. list.main.entities, .. list.daily.entities, .. list.daily.point_info.entities,
            .. list.limited.mission_groups.Select(chain => chain.entity), .. list.limited.point_info.entities,
        ];
    }

    MissionListEntity[] ReadCampaign(int id)
    {
        var campaign = Ask(new MissionCampaignListRequest { schedule_id = id }).campaign;
        // Days that are still locked are left out before anything is tested for a reward.
        return [.. campaign.day_groups.Where(day => !day.is_locked).SelectMany(day => day.entities), .. campaign.point_info.entities];
    }

    /// <summary>Collecting earns points and shows the next of a chain, so the list is read again until it has nothing.</summary>
    void Collect(Func<MissionListEntity[]> readList)
    {
        var missions = PlayerMissionListEntity.GetOrCreate();
        // The mission entity decides what can be received, not the list itself. An errand that
        // stayed receivable after its request would keep this loop going.
        while (readList().Where(missions.IsReceiveReward).ToList() is [_, ..] done)
        {
            // A request has room for one category only, so finished errands from two categories go
            // out as two requests.
            foreach (var tab in done.GroupBy(errand => errand.mission_category, errand => errand.mission_id))
                Do(Feature.Errands, new MissionReceiveRequest { mission_category = tab.Key, mission_ids = [.. tab] });
        }
    }

    /// <summary>Where there is a choice: the first thing that is not the stubs of somebody who is there already.</summary>
    void OpenBoxes()
    {
        foreach (var box in Tables.ConsumableItem.Where(item => ItemType.consumable_item.IsBox(item.Id) && Quantity(item.Id) > 0))
        {
            var keys = Tables.TreasureBoxConditions.FirstWith(row => row.BoxItemId, box.Id);
            // Where a box takes keys, the scarcer of the two sets the count: 5 boxes and 7 keys at
            // 2 keys a box give min(5, 3) = 3. Without a row of conditions only the boxes count.
            var count = (int)Math.Min(Quantity(box.Id), keys is null ? long.MaxValue : Quantity(keys.ItemId) / keys.Quantity);
            // The two requests count differently. A select box sends the number of boxes, a plain
            // one the number of keys if it takes any: 3 boxes at 2 keys each send 6.
            if (box.EffectType == ConsumableItemEffectType.select_box)
            {
                // False sorts before true, so MinBy takes the first row that is not stubs of a
                // performer already here. If all rows are, it falls back to the first of them.
                var choice = Tables.TreasureBoxSelect.Where(row => row.BoxItemId == box.Id)
                    .MinBy(row => row.ItemType == ItemType.sub_unit_fragment && Units.Any(unit => unit.character.unit_id == row.ItemId))!;
                Do(Feature.Boxes, new ItemOpenSelectBoxRequest { box_item_id = box.Id, select_item_id = choice.Id, quantity = count });
            }
            else if (count > 0)
                Do(Feature.Boxes, new ItemOpenBoxRequest { item_id = box.Id, quantity = count * (keys?.Quantity ?? 1) });
        }
    }

    /// <summary>The day's free call and all tickets; Sea Glass only for ten at once.</summary>
    void HoldAuditions()
    {
        // The open audition is tried first, and the featured one only when nothing free or payable
        // by ticket is left there. The loop ends when both calls return false; after each success,
        // newly gathered stubs are turned into invitations.
        while (Call(OpenAudition, offer => offer.Count == 1 && (offer.IsFreePlay || offer.ItemType == ItemType.consumable_item))
            || Call(FeaturedAudition, offer => offer.Count == 10))
            InviteWhoWaits();
    }

    bool Call(int menuId, Func<PaymentModel, bool> isWanted)
    {
        var audition = new SwitchingGachaDetailModel(Ask(new GachaSwitchingGachaDetailRequest { menu_group_id = menuId }).gacha_list[0]);
        // Offers that cannot be paid are dropped here, so a false result tells HoldAuditions that
        // this menu has nothing more to give.
        var chosen = audition.PaymentModels.FirstOrDefault(offer => isWanted(offer) && !offer.IsShort && !offer.IsAdvertisementReward);
        if (chosen is not null)
            Do(Feature.Auditions, audition.GetRequest(chosen.UnitId));
        return chosen is not null;
    }

    void GoShopping()
    {
        if (CommonStageLock.IsUnlocked(StageLocks.Shop))
        {
            Ask(new ShopListRequest { menu_types = [(int)ShopMenuType.shop] });
            // Money is spent only when the price is at most an eighth of the purse: 8,000 in hand
            // allows an article of 1,000. For the duet sheets below a quarter is enough. The purse
            // is looked up for each article, so earlier purchases count.
            Buy(Feature.Shop, DailyBasket, (article, price) => price.ItemType == ItemType.money && Me.money >= 8 * price.quantity);
            Buy(Feature.Shop, DailyBasket, (article, _) => article.article_id == SignboardRed && ItemType.hime.ToPossession() > 200);
            Buy(Feature.Shop, BodkinsCorner, (article, price) => article.article_id == DuetSheets && Me.money >= 4 * price.quantity);
        }
        // True on days 7, 14, 21 and 28 of a thirty-day run.
        if (CommonStageLock.IsUnlocked(StageLocks.ExchangeShop) && Today.Number % 7 == 0)
        {
            foreach (var menu in Ask(new ShopListRequest { menu_types = [(int)ShopMenuType.exchange] }).menus)
                Buy(Feature.SwapShop, menu.menu_id, (ware, _) => ware.HasLimit() && ware.RewardItemType == ItemType.consumable_item);
            TakeTheMakersOffer();
            DrawAtTheTombola();
            UseASeasonTicket();
        }
    }

    /// <summary>One of each that is wanted and can be paid.</summary>
    void Buy(Feature feature, int menuId, Func<ShopArticle, ShopPaymentItem, bool> isWanted)
    {
        var shelf = Ask(new ShopDetailRequest { menu_id = menuId });
        foreach (var article in shelf.articles.Where(article => shelf.menu.IsOpen && article.open_vip_level <= Me.VipLevel))
        {
            // The list pattern asks for exactly one kind of payment, so an article with none or
            // with several is passed over. Price and stock are tested per article, right before it
            // is bought.
            if (article is { IsAdvertisementReward: false, payment_items: [var price] } && !article.IsSoldOut() && isWanted(article, price)
                && !price.IsShortage)
            {
                Do(feature, new ShopBuyRequest
                {
                    article_id = article.article_id, quantity = 1, current_item_info = [Purse(price.ItemType, price.item_id)],
                });
            }
        }
    }

    void TakeTheMakersOffer()
    {
        var offer = Ask(new EquipmentDesignRequest());
        if (Me.remake_point >= ((RemakeEquipmentResultType)offer.make_result_type).ToPrice())
        {
            Do(Feature.Maker,
                new EquipmentDesignMakeRequest { equipment_id = offer.equipment.equipment_id, result_type = offer.make_result_type });
        }
    }

    void DrawAtTheTombola()
    {
        foreach (var tub in Ask(new LimitedGachaListRequest()).gacha_list.Select(record => new LimitedGachaDetailModel(record)))
        {
            // Only the first way to pay is considered, and a tub that has been emptied is skipped.
            if (!tub.IsReceivedAll && tub.PaymentModels[0].CanExecute)
                Do(Feature.Tombola, tub.GetRequest(tub.PaymentModels[0], isStopEmptyPickup: false));
        }
    }

    /// <summary>The cheapest, once.</summary>
    void UseASeasonTicket()
    {
        // FirstPaid serves as the memory that a ticket has already paid. A day that ends below for
        // lack of hime leaves it unset, so the next visit tries again.
        if (!CommonStageLock.IsUnlocked(StageLocks.StageUpPass) || FirstPaid.ContainsKey(Feature.SeasonTickets))
            return;
        var passes = Ask(new StageUpPassListRequest()).list
            .SelectMany(group => Ask(new StageUpPassDetailRequest { pass_group_id = group.pass_group_id }).pass_list);
        // Only passes for the first stage compete on price, and at least one must be on offer.
        var pass = passes.Where(one => one.stage_number == 1).MinBy(one => one.payment_item.quantity)!;
        if (ItemType.hime.ToPossession() < pass.payment_item.quantity)
            return;
        // The pass has to be bought before its daily bonus can be received. Only the bonus is
        // booked as the feature paying.
        Ask(new StageUpPassBuyRequest { pass_id = pass.pass_id, current_item_info = Purse(ItemType.hime) });
        Do(Feature.SeasonTickets, new StageUpPassReceiveDailyBonusRequest { pass_id = pass.pass_id });
    }
}
