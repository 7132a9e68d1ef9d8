/*
 * Compares what the player holds with what is needed, then either leaves or goes to the shop.
 * InitializeOnce fills the amounts and the gauge, and the button only sets isCharge and closes the
 * dialog. Leave runs once it has closed and reads that flag to choose the way out.
 */
using Korvane.Common.Shop;

namespace Korvane.Common;

/// <summary>Says how much Sea Glass or Amber is missing, and leads to where it is sold.</summary>
public sealed class CommonShortageDialogLayer : ViewLayer<CommonShortageDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;
    public Price possession = null!;
    public Price needed = null!;
    public Gauge gauge = null!;

    bool isCharge;

    protected override void InitializeOnce()
    {
        var currency = Properties.ItemType;
        // Other item types are logged and the view closes before any listener is attached or the
        // dialog opened.
        if (!currency.IsOshiOrHime())
        {
            Log.Error($"{currency}には対応していません。");
            CloseViewWhenOnTop();
            return;
        }
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        var held = currency.ToPossession();
        messageText.Format(currency.ToName(0), Properties.ShortageCount);
        possession.Setup(held, currency);
        needed.Setup(held + Properties.ShortageCount, currency);
        // Holding 120 and lacking 180 gives 120 / 300 = 0.4. The cast prevents integer division,
        // and the minimum of 1 prevents division by zero.
        gauge.Value = (float)held / Math.Max(1, held + Properties.ShortageCount);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            isCharge = true;
            dialog.Close();
        });
        dialog.OnClosed.AddListener(Leave);
        dialog.Open();
    }

    void Leave()
    {
        if (!isCharge)
            CloseView();
        else
        {
            ViewDirector.Replace(
                RealMoneyShopUtility.GetViewName(), new CommonRealMoneyShopProperties { FirstSelectMenuItemType = Properties.ItemType });
        }
    }
}
