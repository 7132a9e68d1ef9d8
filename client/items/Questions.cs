namespace Korvane.Common.Equipment;

/// <summary>What is asked before a prop is given up.</summary>
public static class Questions
{
    /// <summary>Asks with the generic dialog, and goes on once the asking sheet is on top again.</summary>
    public static void Ask(this Component owner, CommonDialogProperties question, Action onYes)
    {
        Broker.Default.Receive<OnLayerResumeWithPropertiesMessage>()
            .Select(message => message.Properties as PopCommonDialogProperties)
            .Where(answer => answer is not null && answer.ViewName == question.ViewName)
            .Take(1)
            .Where(answer => answer!.ClickButtonType == ViewButtonType.Primary)
            .Subscribe(_ => onYes())
            .AddTo(owner);
        ComponentLocator.Get<ViewDirector>().Push("CommonDialog", question);
    }

    /// <summary>Goes on at once, unless one of the pieces is kept safe.</summary>
    public static void AskIfKeptSafe(this Component owner, IEnumerable<EquipmentEquipment> pieces, Action onYes)
    {
        if (pieces.FirstOrDefault(piece => piece.IsLocked) is not { } safe)
        {
            onYes();
            return;
        }
        var question = Of("KeptSafeConfirm", "props.safe.title", "props.safe.question", "DialogButtonCarryOut", "lock");
        question.Message = LocalizationText.Format("props.safe.question", safe.EquipmentData?.Name);
        owner.Ask(question, onYes);
    }

    public static CommonDialogProperties Of(string tag, string titleKey, string messageKey, string yesKey, string icon) => new()
    {
        ViewName = tag,
        Title = LocalizationText.Get(titleKey),
        Message = LocalizationText.Get(messageKey),
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get(yesKey),
        Icon = icon,
    };
}
