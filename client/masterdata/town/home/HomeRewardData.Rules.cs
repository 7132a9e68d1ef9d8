/*
 * Collects the reward's items by HomeRewardId once and then keeps the array.
 */
namespace MasterData;

public sealed partial class HomeRewardData
{
    public HomeRewardDetailData[] Details => field ??= Tables.HomeRewardDetail.AllWith(row => row.HomeRewardId, Id);
}
