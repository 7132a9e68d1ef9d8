/*
 * Keeps a chosen index into a list of names and shows that name on a button, which unfolds a popup
 * of `ChoiceCell` rows. `Setup` supplies the names, and opening the popup sizes the list to them
 * and scrolls to the current one. A click on a row ends in `Choose`, which closes the popup,
 * stores the index and raises `Chosen`.
 */
namespace Pellox.Development;

/// <summary>One of many names, from a list that unfolds.</summary>
public sealed class Dropdown : Component
{
    public CommonPushButton button = null!;
    public Node popup = null!;
    public CommonPushButton outside = null!;
    public InfiniteGridScroll list = null!;

    string[] options = [];

    public LayoutEvent Chosen { get; } = new();
    public string Caption => options.ElementAtOrDefault(Value) ?? "";

    /// <summary>Setting it raises no event.</summary>
    public int Value
    {
        get;
        set
        {
            // Turns the -1 of a name that `IndexOf` didn't find into 0; an index past the end is
            // kept and gives an empty caption.
            field = Math.Max(0, value);
            button.LabelText = Shown(Caption);
        }
    }

    /// <param name="chosen">The first is taken if this is none of them.</param>
    public void Setup(IEnumerable<string> names, string? chosen = null)
    {
        options = [.. names];
        Value = Array.IndexOf(options, chosen);
    }

    protected override void OnCreated()
    {
        list.Fill<ChoiceCell>(cell => cell.Setup(Shown(options[cell.Index]), cell.Index == Value, () => Choose(cell.Index)));
        outside.OnClickUp.AddListener(() => popup.SetActive(false));
        button.OnClickUp.AddListener(() =>
        {
            popup.SetActive(true);
            list.Setup(options.Length);
            list.ScrollViewIndexToCenter(Value);
        });
    }

    protected override void OnLateUpdate()
    {
        if (Input.WasPressed(Key.Escape))
            popup.SetActive(false);
    }

    protected override void OnDisabled() => popup.SetActive(false);

    static string Shown(string option) => option is "" ? "–" : option;

    void Choose(int index)
    {
        popup.SetActive(false);
        // Stored before the event, so that listeners read the new choice.
        Value = index;
        Chosen.Invoke();
    }
}
