/*
 * Lets the replies of App Store, Google Play and credit card fulfilment be handled through one
 * interface. Each class hands out its own arrays, not copies, so a change made through the
 * interface also changes the reply.
 */
namespace Korvane.Network.Apis.Pas;

public interface IFulfillResponse
{
    CoinInfo[] CurrentCoins { get; }
    OrderInfo[] SucceededOrders { get; }
    /// <summary>
    /// Kept apart from SucceededOrders, the distinction that FulfillmentItem holds as IsDuplicated.
    /// </summary>
    OrderInfo[] DuplicatedOrders { get; }
}

public partial class AppStoreFulfillResponse : IFulfillResponse
{
    public CoinInfo[] CurrentCoins => current_coins;
    public OrderInfo[] SucceededOrders => succeeded_orders;
    public OrderInfo[] DuplicatedOrders => duplicated_orders;

    /// <summary>
    /// Only logs. The new balances are not applied here, so the code that uses the reply has to
    /// take them from CurrentCoins.
    /// </summary>
    public override void OnFinishResponse() => Log.Info("FulfillResponse.");
}

public partial class GooglePlayFulfillResponse : IFulfillResponse
{
    public CoinInfo[] CurrentCoins => current_coins;
    public OrderInfo[] SucceededOrders => succeeded_orders;
    public OrderInfo[] DuplicatedOrders => duplicated_orders;

    public override void OnFinishResponse() => Log.Info("FulfillResponse.");
}

public partial class CreditCardFulfillResponse : IFulfillResponse
{
    public CoinInfo[] CurrentCoins => current_coins;
    public OrderInfo[] SucceededOrders => succeeded_orders;
    public OrderInfo[] DuplicatedOrders => duplicated_orders;

    public override void OnFinishResponse() => Log.Info("CreditFulfillResponse.");
}
