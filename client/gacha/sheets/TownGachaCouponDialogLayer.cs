using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>Lets the player put one coupon to use, or none. Closing without a choice answers with the one in use.</summary>
public sealed class TownGachaCouponDialogLayer : ViewLayer<TownGachaCouponDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public GachaCouponCell discountCouponCell = null!;
    public GachaCouponCell luckyCouponCell = null!;

    protected override void InitializeOnce()
    {
        TownBroker.Current.Subscribe<ClickUseCouponMessage>(OnClickUseCoupon).AddTo(this);
        dialog.OnClosed.AddListener(
            () => CloseView(new PopTownGachaCouponDialogProperties { UseCouponItemId = Properties.UseCouponItemId }));
        SetCells();
        dialog.Open();
    }

    void SetCells()
    {
        discountCouponCell.Setup(Properties.DiscountCouponItemId, Properties.UseCouponItemId);
        luckyCouponCell.Setup(Properties.LuckyCouponItemId, Properties.UseCouponItemId);
    }

    void OnClickUseCoupon(ClickUseCouponMessage message)
    {
        Properties.UseCouponItemId = message.IsUse ? message.ItemId : CouponModel.NoCoupon;
        if (message.IsUse)
            dialog.Close();
        else
            SetCells();
    }
}

public sealed class TownGachaCouponDialogProperties : Properties
{
    public int DiscountCouponItemId { get => Get<int>("KeyDiscountCouponItemId"); set => Set("KeyDiscountCouponItemId", value); }
    public int LuckyCouponItemId { get => Get<int>("KeyLuckyCouponItemId"); set => Set("KeyLuckyCouponItemId", value); }
    public int UseCouponItemId { get => Get<int>("KeyUseCouponItemId"); set => Set("KeyUseCouponItemId", value); }
}

public sealed class PopTownGachaCouponDialogProperties : Properties
{
    public int UseCouponItemId { get => Get<int>("KeyUseCouponItemId"); set => Set("KeyUseCouponItemId", value); }
}
