/*
 * Requests the Cup's past fights when it first appears, passes them to the base class to show, and
 * fetches a playback when one is asked for.
 */
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.Live.PvpEx;

public sealed class TownPvpExHistoryLayer : BasePvpHistoryLayer
{
    protected override void OnLayerAppearOnce() => this.SendFirst(new PvpExHistoryRequest(), response =>
    {
        Show(response.pvp_ex_histories);
        playerStatus.Setup(EntityRepository.Get<PvpExEntity>().PvpPlayer ?? new());
    });

    /// <summary>
    /// The request needs the group too, which is read from PvpExBattleHistory; another kind of
    /// history would fail the cast.
    /// </summary>
    protected override void RequestPlayback(IPvpBattleHistory history, Action<IBattleResult> onResponse) => this.Send(
        new PvpExHistoryPlaybackRequest
        {
            history_id = history.BattleDetailsId,
            pvp_ex_group_id = ((PvpExBattleHistory)history).pvp_ex_group_id,
        },
        onResponse.Invoke);
}
