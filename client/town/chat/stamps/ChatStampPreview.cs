/*
 * Holds the one stamp that is chosen and shows its details, or a prompt when there is none. All
 * changes go through Show, which raises Changed last, so that listeners read the new Current. A
 * stamp is sent by publishing SubmitChatStamp, after which the choice is cleared.
 */
namespace Pellox.Common.Chat;

/// <summary>The chosen stamp with its description. Choosing it once more sends it, as the button does.</summary>
public sealed class ChatStampPreview : Component
{
    public Node firstSelectMessage = null!;
    public Node stampNameBase = null!;
    public ChatStamp previewStamp = null!;
    public Text stampName = null!;
    public Text description = null!;
    public Node notGetMessage = null!;
    public CommonPushButton submitButton = null!;

    /// <summary>Set in the chat of the guild war, whose own screen sends the stamp.</summary>
    public bool isRequestToVessa;

    public StampModel? Current { get; private set; }
    public LayoutEvent Changed { get; } = new();

    public void OnShow(StampModel model)
    {
        // StampModel is a record, so this compares values: a model rebuilt with the same contents
        // still counts as the chosen one, while one whose ownership has changed is shown anew.
        if (model == Current)
            OnSubmit();
        else
            Show(model);
    }

    public void OnSubmit()
    {
        // An unowned stamp can be looked at but not sent; submitting it leaves the choice as it
        // is.
        if (Current is not { HasStampItem: true } stamp)
            return;
        Broker.Default.Publish(new SubmitChatStamp(stamp.Id, isRequestToVessa));
        Close();
    }

    public void Close() => Show(null);

    protected override void OnCreated() => submitButton.OnClickUp.AddListener(OnSubmit);

    void Show(StampModel? model)
    {
        Current = model;
        firstSelectMessage.SetActive(model is null);
        stampNameBase.SetActive(model is not null);
        submitButton.SetColor(model is { HasStampItem: true });
        if (model is not null)
        {
            previewStamp.Setup(model);
            (stampName.Value, description.Value) = (model.Name, model.Description);
            notGetMessage.SetActive(!model.HasStampItem);
        }
        Changed.Invoke();
    }
}
