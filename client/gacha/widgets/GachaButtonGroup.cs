/*
 * Decides which draw buttons a gacha shows and fills them. SetUp splits the payment models in two:
 * the ordinary ones go to SetButtons, which expects one or two of them, and the advertisement one
 * goes to a button of its own. The balloon and the bonus then follow from the selected pick-up.
 */
namespace Korvane.Town.Gacha;

/// <summary>The buttons of one gacha, with what it promises and what it gives besides.</summary>
public sealed class GachaButtonGroup : Component
{
    public const string WrongButtonCount = "ボタンの数が対応していません";

    public GachaButton leftGachaButton = null!;
    public GachaButton rightGachaButton = null!;
    public AdvertisementRewardGachaButton advertisementRewardGachaButton = null!;
    public GachaBalloon gachaBalloon = null!;
    public GachaBonus gachaBonus = null!;

    /// <summary>Without a model it hides, and the bonus with it.</summary>
    public void SetUp(DetailModelBase? model, GachaSceneType scene, GachaPickupType pickupType)
    {
        Node.SetActive(model is not null);
        // Comes before the early return, so that the bonus of an earlier model is gone on either
        // path.
        gachaBonus.Node.SetActive(false);
        if (model is null)
            return;
        var payments = Array.FindAll(model.PaymentModels, payment => !payment.IsAdvertisementReward);
        // Goes to the draw buttons as a flag and doesn't hide them. A shared box gacha also
        // refuses once all its boxes are at their maximum.
        var isRefusing = model.IsPlayedOut || model is SharedBoxGachaDetailModel { IsAllSharedBoxesMax: true };
        SetButtons(payments, scene, pickupType, isRefusing);

        var video = Array.Find(model.PaymentModels, payment => payment.IsAdvertisementReward);
        advertisementRewardGachaButton.Node.SetActive(video is not null && AdvertisementUtility.IsAdvertisementEnable);
        if (video is not null)
            advertisementRewardGachaButton.Setup(video, scene);

        var pickup = model.PickUpListModel.SelectPickUpModel;
        gachaBalloon.Setup(pickup?.BalloonModel, model.CouponModel, model.GachaType);
        // The bonus needs fewer than two ordinary payments and a gacha that isn't played out. The
        // step is 0 for anything but a DuplicationGachaDetailModel.
        if (pickup?.BonusItemModel is { } bonus && payments.Length < 2 && !model.IsPlayedOut)
            gachaBonus.Setup(bonus, (model as DuplicationGachaDetailModel)?.CurrentStepNumber ?? 0);
    }

    void SetButtons(PaymentModel[] payments, GachaSceneType scene, GachaPickupType pickupType, bool isRefusing)
    {
        leftGachaButton.Node.SetActive(payments.Length == 2);
        rightGachaButton.Node.SetActive(payments.Length is 1 or 2);
        // Zero or three payments leave both buttons hidden, with only a log entry.
        if (payments.Length is not (1 or 2))
        {
            Log.Error(WrongButtonCount);
            return;
        }
        if (payments.Length == 2)
            leftGachaButton.Setup(payments[0], scene, pickupType, isRefusing);
        // The last payment is the only one of one, or the second of two, so a single button is
        // always the right one.
        rightGachaButton.Setup(payments[^1], scene, pickupType, isRefusing);
    }
}
