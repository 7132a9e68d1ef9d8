/*
 * Requests the history of the duels when it first appears and passes it to the base class to show;
 * a playback is requested by BattleDetailsId alone, and its answer goes to onResponse.
 */
namespace Korvane.Town.Live.Pvp;

public sealed class TownPvpHistoryDialogLayer : BasePvpHistoryLayer
{
    protected override void OnLayerAppearOnce() => this.SendFirst(new PvpHistoryRequest(), response =>
    {
        Show(response.pvp_histories);
        playerStatus.Setup(EntityRepository.Get<PvpEntity>().PvpPlayer ?? new());
    });

    protected override void RequestPlayback(IPvpBattleHistory history, Action<IBattleResult> onResponse) =>
        this.Send(new PvpHistoryPlaybackRequest { battle_details_id = history.BattleDetailsId }, onResponse.Invoke);
}
