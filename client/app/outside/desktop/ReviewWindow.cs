/*
 * Lets the player pick stars and answers once the dialog has closed. A star calls Choose, the
 * confirming button calls Send, and both that button and the back key end in the closing handler,
 * which raises Answered.
 */
namespace Pellox.Outside;

public sealed class ReviewWindow : Component
{
    public CommonUniqueDialog dialog = null!;
    public Canvas canvas = null!;
    public List<CommonPushButton> stars = [];

    int chosen;
    /// <summary>
    /// Stays 0 until Send, so picking four stars and then leaving with the back key answers 0.
    /// </summary>
    int sent;

    /// <summary>With the number of stars, or 0 for "not now".</summary>
    public event Action<int>? Answered;

    protected override void OnStart()
    {
        foreach (var (index, star) in stars.Index())
            star.OnClickUp.AddListener(() => Choose(index + 1));
        dialog.OnClickButton.Where(type => type == ButtonType.Normal1).Subscribe(_ => Send()).AddTo(this);
        dialog.OnClosed.AddListener(() =>
        {
            Node.Destroy();
            Answered?.Invoke(sent);
        });
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, canvas, () => dialog.Close()));
        // Starts with all stars off and the confirming button locked.
        Choose(0);
        dialog.Open();
    }

    void Choose(int count)
    {
        chosen = count;
        // A count of 3 lights the indices 0 to 2.
        foreach (var (index, star) in stars.Index())
            star.SetStateOn(index < count);
        dialog.GetCommonDialogButton(ButtonType.Normal1)!.Button.IsInteractable = count > 0;
    }

    void Send()
    {
        sent = chosen;
        dialog.Close();
    }
}
