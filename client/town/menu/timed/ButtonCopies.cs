namespace Korvane.Common.GlobalMenu;

static class ButtonCopies
{
    /// <summary>Keeps one copy of the prototype beside it for each record, sets them up, and answers them in the records' order.</summary>
    public static List<TButton> CopyFor<TButton, TRecord>(
        this TButton prototype, IEnumerable<TRecord> records, Action<TButton, TRecord> setup) where TButton : Component
    {
        var parent = prototype.Node.Parent!;
        var spare = new Queue<TButton>(
            parent.Children.Where(child => !child.IsTemplate).Select(child => child.Get<TButton>()).OfType<TButton>());
        List<TButton> buttons = [];
        foreach (var record in records)
        {
            buttons.Add(spare.TryDequeue(out var kept) ? kept : prototype.Copy(parent));
            setup(buttons[^1], record);
        }
        foreach (var button in spare)
            button.Node.Destroy();
        return buttons;
    }

    /// <summary>Puts them at the end of their row in this order.</summary>
    public static void LineUp(this IEnumerable<Component> buttons)
    {
        foreach (var button in buttons.ToArray())
            button.Node.SetAsLastSibling();
    }
}
