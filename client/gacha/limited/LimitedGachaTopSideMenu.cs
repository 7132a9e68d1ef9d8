/*
 * Shows the open tombolas as posters and reports which one the player picks. Setup keeps the
 * models that the cells later read by index. A clicked cell publishes ClickSideMenuMessage, and
 * the menu, while shown, answers it with UpdateSelectSideMenuMessage, on which the top layer
 * changes the selection and calls Setup again.
 */
using Korvane.Town.Gacha;
using Pellox.Town.LimitedGacha.Messages;

namespace Pellox.Town.LimitedGacha;

/// <summary>The posters of the tombolas that are open.</summary>
public sealed class LimitedGachaTopSideMenu : Component
{
    public InfiniteGridScroll scroll = null!;

    LimitedGachaDetailModel[] models = [];
    LimitedGachaDetailModel? selected;

    public void Setup(LimitedGachaDetailModel[] gachaDetailModels, LimitedGachaDetailModel? selectGachaDetailModel)
    {
        (models, selected) = (gachaDetailModels, selectGachaDetailModel);
        scroll.Setup(models.Length);
    }

    protected override void OnCreated()
    {
        scroll.Fill<LimitedGachaTopSideMenuCell>(cell => cell.Setup(models[cell.Index], models[cell.Index] == selected));
        this.WhileShown<ClickSideMenuMessage>(TownBroker.Current, message =>
            TownBroker.Current.Publish(new UpdateSelectSideMenuMessage(message.Id)));
    }
}

public sealed class LimitedGachaTopSideMenuCell : GachaPosterCell
{
    public Text kindText = null!;

    int gachaId;

    public void Setup(LimitedGachaDetailModel tub, bool isSelected)
    {
        gachaId = tub.GachaId;
        // The badge needs lots left as well as one payment the player can afford, so a tombola
        // that is played out shows none however much the player holds.
        var canDraw = !tub.IsReceivedAll && tub.PaymentModels.Any(payment => payment.CanExecute);
        Show(tub.Name, ResourcePaths.Format(PathType.LimitedGachaBanner, gachaId), tub.EndAt, isSelected, hasBadge: canDraw);
        kindText.Value = LocalizationText.Format("tombola.left", tub.LeftCount);
    }

    protected override void OnClick() => TownBroker.Current.Publish(new ClickSideMenuMessage(gachaId));
}
