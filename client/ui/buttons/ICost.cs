namespace Pellox.Common;

/// <summary>Shows what something costs, on a button or beside it.</summary>
public interface ICost
{
    Node Node { get; }

    /// <summary>It is nothing that a key may spend.</summary>
    bool IsPrecious { get; }

    /// <summary>Whether the button's sheet or screen asks for something precious. A price on another button is that one's.</summary>
    static bool IsPreciousFor(CommonPushButton button)
    {
        var sheet = button.Node.GetAbove<CommonDialogBase>()?.Node ?? button.Node.GetAbove<ViewLayer>()?.Node ?? button.Node;
        return sheet.GetAllBelow<ICost>()
            .Exists(cost => cost.IsPrecious && (cost.Node.GetAbove<CommonPushButton>() ?? button) == button);
    }
}
