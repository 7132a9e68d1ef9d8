/*
 * Leads a purchase through its dialogs to PurchaseManager. Each dialog's answer arrives when the
 * screen resumes, so the screen must hand it to Hear, or the chain stops there. A check's answer
 * is stored by OnChecked, and Decide picks the next step from it. Since productId and limit
 * outlive the dialog, a parent's approval continues without a second check.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Purchase;

/// <summary>From a confirmed wish to the store: the server's check, the date of birth, a parent's leave, the limit.</summary>
/// <param name="sendCheck">Calls <see cref="Check"/> with the screen's own request.</param>
public sealed class Checkout(ViewLayer layer, Action sendCheck, bool isCreditCard = false)
{
    string productId = "";
    BankChargeLimit limit = new();

    /// <summary>To be given every answer with which the screen resumes.</summary>
    public void Hear(Properties? answer)
    {
        switch (answer)
        {
            // A newly registered age leads back to the check, because the check had stopped for
            // want of it.
            case PopConfirmProperties { ClickButtonType: ViewButtonType.Primary } or PopCheckAgeProperties { IsResisted: true }:
                sendCheck();
                break;
            case PopCheckAgeParentProperties { IsApproval: true }:
                Decide(isApproved: true);
                break;
            // Reached only without approval, since the case above takes the approved answers
            // first; the order of the two matters.
            case PopCheckAgeParentProperties:
                ShopNotices.Push("ChargeLimit-Title", LocalizationText.Get("ChargeLimit-ParentMessage"));
                break;
        }
    }

    public void Check<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<ErrorData>? onError = null)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, IChargeCheckResponse, new() =>
        layer.Send(request, OnChecked, error =>
        {
            // A missing date of birth is not passed to the screen as an error. The age dialog
            // opens, and its answer comes back through Hear.
            if (error.NameType == ErrorNameType.KorvaneCoinBirthdateDoesNotRegisterError)
                ViewDirector.Current.Push("CommonCheckAge", new CheckAgeProperties { ViewName = layer.View!.Name, IsFrontTop = true });
            else
                onError?.Invoke(error);
        }).Holding(layer.SuppressNextDay());

    void OnChecked(IChargeCheckResponse answer)
    {
        (productId, limit) = (answer.ProductId, answer.ChargeLimit);
        Decide(isApproved: false);
    }

    void Decide(bool isApproved)
    {
        // Approval only answers the parent's question. If is_chargeable is false, an approved
        // purchase still ends in the limit notice.
        if (limit.has_charge_limit && !isApproved)
            ViewDirector.Current.Push(
                "CommonCheckAgeParent", new CheckAgeParentProperties { ViewName = layer.View!.Name, IsFrontTop = true });
        else if (limit.is_chargeable)
            PurchaseManager.Purchase(productId, PlayerEntity.PlayerId, isCreditCard);
        else
            ShopNotices.Push(
                "ChargeLimit-Title", LocalizationText.Format("ChargeLimit-Message", limit.charge_limit, limit.monthly_total_amount));
    }
}
