/*
 * Reads ids and values as a screen would show them, changes the same data in the services behind
 * the client's back, and then sends the request that the screen would still offer. Expect performs
 * one such round and checks both the error code and where the error leads. The rounds share one
 * signed-in player and their edits pile up, so their order matters.
 */
using Korvane.Services;
using Korvane.Town.Member.Crystalize;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>What a screen shows may be spent, sold or over: by the clock, by another screen or on the player's other device.</summary>
public sealed class ChangedMeanwhileTests : PlayerTest
{
    [Fact]
    public void WhoeverPressesWhatIsStillShownHearsWhatHasChangedAndStays()
    {
        SignIn(Preset.Veteran);
        // A prop at level 0 makes the request for level 1 a valid one until something is changed.
        var prop = EntityRepository.Get<PlayerEquipmentEntity>().Equipments.First(prop => prop.grow_level == 0).player_equipment_id;
        var polish = new EquipmentEnhanceRequest { player_equipment_id = prop, enhance_count = 1, enhanced_level = 1 };
        // At least two performers that may be given up are needed, one to be kept busy by a duet
        // and one to vanish.
        int[] spare = [.. Units.Where(unit => new CrystalizeModel(unit).IsSelectable).Select(unit => unit.id)];
        var (lead, other) = (spare[0], spare[1]);
        var watched = Ask(new PvpHistoryRequest()).pvp_histories[0].battle_details_id;
        var rivals = Ask(new PvpRequest()).opponent_players;

        Expect(ErrorCodes.DuetWaits, ledger => ledger.Player.OpenDuet = new() { PerformerId = lead },
            new UnitDisassembleRequest { player_sub_unit_ids = [lead], is_confirmed = true });
        Expect(ErrorCodes.PerformerGone, ledger => ledger.Player.Troupe.RemoveAll(performer => performer.Id == other),
            new UnitTrainingStatusRequest { player_sub_unit_id = other });
        // The same request is sent twice. The coins are still spent when the prop disappears, so
        // getting PropGone the second time shows that the prop is looked for before the price.
        Expect(ErrorCodes.NotEnough, ledger => ledger.Pay(Goods.Coins(Me.money)), polish);
        Expect(ErrorCodes.PropGone, ledger => ledger.Player.GiveUp([ledger.Player.Prop(prop)]), polish);
        Expect(ErrorCodes.ShowNotKept, ledger => ledger.Player.Duels.Bouts.Clear(),
            new PvpHistoryPlaybackRequest { battle_details_id = watched });
        // Five duels played today use up the day's allowance.
        Expect(ErrorCodes.UsedUp, ledger => ledger.Player.Today.DuelsPlayed = 5, new PvpBattleRequest
        {
            target_player_id = rivals[0].player_id, target_world_id = rivals[0].world_id, target_ranking = rivals[0].ranking,
        });
        // One more evolution in the services leaves the client a step behind, so its request rests
        // on an old state.
        Expect(ErrorCodes.Outdated, ledger => ledger.Player.Evolutions++, new PlayerEvolutionRequest());
    }

    void Expect<TRequest, TResponse>(string code, Action<Ledger> meanwhile, IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        Services.Game.EditPlayer(meanwhile);
        Assert.Equal(code, Refused(request));
        // An error whose logic is Title would throw the player out of the screen, so the table's
        // row for this code must name another.
        Assert.NotEqual(ErrorLogicType.Title, MasterDataManager.Current.Error.First(row => row.Name == code).Logic);
    }
}
