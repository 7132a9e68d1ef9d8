/*
 * Opens shared dialogs directly by name and takes a picture of each, without playing through a
 * feature that would show them. Each stop goes to the town, fills a properties object from
 * entities, master data, made-up rewards or a server's answer, and hands it to game.Open. Ask
 * turns a request with a callback into a plain return value for the stops that need an answer
 * first.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Thandry.Services.Network;

namespace Korvane.Tour;

// Sheets that many features share, each with a bag as those features fill it.
static class SheetStops
{
    [Stop]
    public static void CommonGetRewardDialog(GameSession game)
    {
        game.GoToTown();
        var props = EntityRepository.Get<PlayerEquipmentEntity>().Equipments.Take(4).ToCommonItemListContent();
        game.Open("CommonGetRewardDialog", new CommonGetRewardDialogProperties
        {
            Contents = [.. props, new(ItemType.remake_point, 0, 120)],
            IsShowWalletBar = true,
        });
        game.Picture();
        game.Back();
    }

    [Stop]
    public static void CommonPointRewardDialog(GameSession game)
    {
        // With a cell at every 1000 points, 4200 reaches steps 1 to 4 and leaves 5 to 12 open, so
        // the list shows both kinds.
        const int Points = 4200;
        game.GoToTown();
        // The remainder varies the number of items: step 5 gives 25000 coins and items 5 and 6,
        // while step 6 gives coins alone.
        IReward[] RewardsOf(int step) =>
        [
            new Reward(ItemType.money, 0, step * 5000),
            .. Enumerable.Range(step, step % 3).Select(id => new Reward(ItemType.consumable_item, id, 3)),
        ];
        game.Open("CommonPointRewardDialog", new PointRewardProperties
        {
            TotalPoint = Points,
            IconDisplayType = PointRewardIconDisplayType.Get,
            Models = [.. Enumerable.Range(1, 12).Reverse()
                .Select(step => new CommonPointRewardCellModel(RewardsOf(step), step * 1000, Points))],
        });
        game.Picture();
        game.Back();
    }

    [Stop]
    public static void CommonCampaignWinnerDialog(GameSession game)
    {
        game.GoToTown();
        var won = EntityRepository.Get<HomeEntity>().LotteryCampaigns[0];
        game.Open("CommonCampaignWinnerDialog", new CampaignWinnerProperties { CampaignUniqueId = won.unique_id });
        game.Picture();
        game.Back();
    }

    [Stop]
    public static void CommonLiveResultDetail(GameSession game)
    {
        game.GoToTown();
        var stage = MasterDataManager.Current.ProduceStage.Last(row => row.IsUnlocked);
        // A fight is really started, because the sheet needs a complete result to show.
        var finale = Ask(game, new ProduceBossStartRequest { stage_id = stage.Id });
        game.WaitForTown();
        game.Open("CommonLiveResultDetail", new CommonLiveResultDetailProperties { BattleResult = finale, RightPlayerName = stage.Name });
        game.Click("@fight.dealt");
        game.Picture();
        game.Back();
    }

    [Stop]
    public static void CommonMemberSelectDialog(GameSession game)
    {
        game.GoToTown();
        game.Open("CommonMemberSelectDialog", new CommonMemberSelectDialogProperties { DisplayAllSelect = true, SelectCharacterId = 103 });
        game.Picture();
        game.Click(game.Layer<CommonMemberSelectDialogLayer>().grid.GetCellList()[0]);
    }

    [Stop]
    public static void CommonGuildDetailDialog(GameSession game)
    {
        game.GoToTown();
        var detail = Ask(game, new GuildDetailSimpleRequest { guild_id = 2 });
        game.Open("CommonGuildDetailDialog", new CommonGuildDetailDialogProperties { DetailResponse = detail });
        game.Picture();
        game.Back();
    }

    /// <summary>
    /// Queues the request and lets the game run until the handler has set answer. That is the sole
    /// sign of success, so a missing response ends in the wait and not in a null result.
    /// </summary>
    static TResponse Ask<TRequest, TResponse>(GameSession game, IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        TResponse? answer = null;
        request.ToTask().OnResponse(response => answer = response).AddToTaskQueue();
        game.WaitFor(() => answer is not null, "the answer");
        return answer!;
    }
}
