namespace Korvane.Town.ProduceEarn;

/// <summary>Warns before earn time is thrown away.</summary>
public static class ProduceEarnUtility
{
    public const string OverLimitConfirmationViewName = "ProduceEarnOverLimitConfirmationDialog";
    public const string BulkProduceConfirmationViewName = "ProduceEarnBulkProduceConfirmationDialog";

    static PlayerProduceEarnEntity Earn => EntityRepository.Get<PlayerProduceEarnEntity>();

    /// <summary>True if it asks, because more has gathered than can be claimed. A yes is published for the publisher.</summary>
    public static bool OpenOverLimitConfirmationDialogIfNeeded(Component publisher)
    {
        if (!Earn.IsOverReceiveLimit)
            return false;
        var isClickPrimary = false;
        var question = Questions.Confirm(OverLimitConfirmationViewName, LocalizationText.Get("TownProduceEarn-OverLimitDialogMessage"));
        question.PrimaryButton = LocalizationText.Get("ClaimShort");
        question.PrimaryButtonAction = () => isClickPrimary = true;
        question.OnClosed = () =>
        {
            if (isClickPrimary)
                Broker.Default.Publish(new ProduceEarnOverLimitConfirmationClickPrimary(publisher));
        };
        question.Push();
        return true;
    }

    /// <summary>
    /// True if it asks, because the bulk battle would overfill the gauge. The caller then goes on only when it resumes with the primary
    /// answer to <see cref="BulkProduceConfirmationViewName"/>.
    /// </summary>
    public static bool OpenBulkProduceConfirmationDialogIfNeeded(ProducePaymentType paymentType, int ticketId)
    {
        if (BulkBattleSeconds(paymentType, ticketId) is not { } seconds || Earn.TotalSeconds + seconds
            <= CommonSettingType.earn_produce_total_seconds_accumulation_limit.ToValue())
            return false;
        var message = LocalizationText.Get("TownProduceEarn-BulkProduceConfirmationDialogMessage");
        Questions.Confirm(BulkProduceConfirmationViewName, message).Push();
        return true;
    }

    static int? BulkBattleSeconds(ProducePaymentType paymentType, int ticketId) => paymentType switch
    {
        ProducePaymentType.coin or ProducePaymentType.free or ProducePaymentType.advertisement =>
            CommonSettingType.produce_default_bulk_battle_seconds.ToValue(),
        ProducePaymentType.ticket =>
            MasterDataManager.Current.ConsumableItem.FirstOrDefaultWithErrorLog(ticketId)?.EffectValue * 3600,
        _ => DataFault.Report<int?>($"対応していないProducePaymentType({paymentType})です"),
    };
}
