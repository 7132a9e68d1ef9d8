/*
 * Sends the purchase the player has confirmed in the bank dialog. Buy chooses the request by the
 * dialog's kind and passes on the number from the slider. Each successful answer ends in Finish,
 * which shows a toast and closes the dialog, and closing in turn hands the result to the screen
 * below. Event and cup purchases also have their own handling of errors.
 */
namespace Korvane.Common;

public sealed partial class CommonAddCountUsingBankDialogLayer
{
    void Buy(int count)
    {
        switch (Type)
        {
            case DialogType.ProduceBoss:
                this.Send(
                    new ProduceBossAddChallengesRequest { payment_type = (int)ProducePaymentType.coin, quantity = count },
                    _ => Finish("ProduceBossAddChallengesResponse-ToastMessage", count));
                break;
            case DialogType.PvpBattle:
                this.Send(
                    new PvpChallengeCountRecoverRequest { recover_quantity = count },
                    _ => Finish("PvpChallengeCountRecoverResponse-ToastMessage", count));
                break;
            case DialogType.BackstageGaugeExtension:
                // Total is worked out from the slider while the request is being built, so the
                // server receives the price that belongs to this count.
                this.Send(
                    new BackstageGaugeExtendRequest { extend_gauge_count = count, needs_coin_quantity_for_check = (int)Total },
                    _ => Finish("CommonAddCountUsingBankDialogLayer-BackstageGaugeExtension-UsedToast", count));
                break;
            case DialogType.EquipmentPossessionLimit:
                BuyRoomForProps(count);
                break;
            case DialogType.UnitPossessionLimit:
                BuyRoomForPerformers(count);
                break;
            case DialogType.RealEvent:
                // Needs the dialog to have been opened with the raid variant of the properties,
                // and the raid still to be found in GameEventEntity.
                BuyEventTries(Properties.As<RaidAddCountUsingBankDialogProperties>().Raid!, count);
                break;
            case DialogType.PvpExBattle:
                BuyCupTries(count);
                break;
        }
    }

    void BuyRoomForProps(int count) => this.Send(
        new EquipmentCountRequest
        {
            additional_max_equipment_count = count,
            current_add_max_equipment_count = offer.Bought,
            consume_item_info = InCurrency(Total),
            current_item_info = InCurrency(Holding),
        },
        response => Finish("EquipmentCountResponse-ToastMessage", response.max_equipment_count - count, response.max_equipment_count));

    /// <summary>
    /// The request states what was already bought, the cost and the present holding, next to the
    /// wanted number. In the toast, offer.Held is still the limit read when the dialog last
    /// appeared, while the PlayerEntity is read only once the answer is in, which gives an old and
    /// a new figure.
    /// </summary>
    void BuyRoomForPerformers(int count) => this.Send(
        new PlayerSubUnitInventoryUpgradeRequest
        {
            additional_max_unit_inventory_count = count,
            current_add_max_unit_inventory_count = offer.Bought,
            consume_item_info = InCurrency(Total),
            current_item_info = InCurrency(Holding),
        },
        _ => Finish("UnitLimtExtendedMessage", offer.Held, EntityRepository.Get<PlayerEntity>().TotalUnitInventoryCount));

    void BuyEventTries(GameEventRaidInfo raid, int count)
    {
        // Asked at the moment of buying, since the event may have ended while the dialog stood
        // open. Nothing is sent then, and the dialog stays.
        if (!raid.IsOpenTime)
        {
            this.ShowLocalizedToast("CommonAddCountUsingBankDialogLayer-RaidNotOpened-ToastMessage");
            return;
        }
        this.Send(
            new GameEventChallengeCountPurchaseByCoinRequest
            {
                quantity = count,
                raid_id = raid.raid_id,
                raid_mode = raid.raid_mode,
                raid_type = raid.raid_type,
            },
            _ => Finish("GameEventChallengeCountPurchaseByCoinResponse-ToastMessage", raid.GameEvent?.NameOneliner(), count),
            error =>
            {
                // OnLayerAppear put the wallet bar up, so it is taken down before the handler
                // reacts to the error.
                Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
                new Town.Live.GameEvent.GameEventErrorHandler().Handle(error);
            });
    }

    void BuyCupTries(int count) => this.Send(
        new PvpExChallengeCountRecoverRequest
        {
            recover_quantity = count,
            consume_item_info = InCurrency(Total),
            current_item_info = InCurrency(Holding),
        },
        _ => Finish("PvpExChallengeCountRecoverResponse-ToastMessage", count),
        onError: error =>
        {
            // For maintenance this dialog neither keeps the error nor closes itself.
            if (error.NameType == ErrorNameType.KorvaneMaintenancePvpExMaintenanceError)
                return;
            // Has to be stored before closing, because OnClosed passes cupAnswer on to the screen
            // that opened the dialog.
            cupAnswer.Error = error;
            dialog.Close();
        });

    ItemEntity InCurrency(long quantity) => new() { type = (int)Currency, id = Properties.NeededItemId, quantity = quantity };

    /// <summary>
    /// Closing triggers OnClosed, so the caller needs no separate step to return an answer.
    /// </summary>
    void Finish(string toastKey, params ReadOnlySpan<object?> args)
    {
        this.ShowLocalizationFormatToast(toastKey, args);
        dialog.Close();
    }
}
