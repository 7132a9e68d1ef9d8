/*
 * Walks the block tree from AnalyzeManager and copies a prototype onto the page for each block it
 * knows. The public Compose adds the header, parses the markup and starts at pageWidth; the
 * private Compose and Create call each other down through frames, lists and items, passing on the
 * width that is left. Tables are handed whole to InformationTable.
 */
namespace Korvane.Common.Information;

/// <summary>Sets an announcement on a page, by copying a prototype for each of its blocks.</summary>
public sealed class InformationComposer : Component
{
    public float pageWidth = 880;

    /// <summary>What each enclosing frame or list takes of the width.</summary>
    public float nestingWidth = 40;

    [Prototype] public InformationHeader header = null!;
    [Prototype] public InformationText paragraph = null!;

    /// <summary>Has a state for each <see cref="HeadlineType"/>, in lower case.</summary>
    [Prototype] public Node headline = null!;

    [Prototype] public InformationImage picture = null!;
    [Prototype] public Node link = null!;
    [Prototype] public Node line = null!;
    [Prototype] public Node frame = null!;
    [Prototype] public Node list = null!;
    [Prototype] public Node listItem = null!;
    [Prototype] public InformationTable table = null!;

    /// <param name="info">Gives it a header with category, date and title.</param>
    public void Compose(Node page, string markup, AnnouncementAnnouncementText? info = null)
    {
        // The header is copied before the blocks, so that it comes first on the page.
        if (info is not null)
            header.Copy(page).Set((AnnouncementTag)info.content_tag, ServerDateTime.ParseOrDefault(info.updated_at), info.title);
        Compose(page, AnalyzeManager.Analyze(markup), pageWidth);
    }

    void Compose(Node parent, List<AnalyzeBase> blocks, float width)
    {
        foreach (var block in blocks)
            Create(parent, block, width);
    }

    void Create(Node parent, AnalyzeBase block, float width)
    {
        // A block without a case is passed over, such as a row or cell found outside a table.
        switch (block)
        {
            case AnalyzeText text:
                paragraph.Copy(parent).Set(text.Text, text.Marker);
                break;
            case AnalyzeHideline heading:
                var band = headline.Copy(parent);
                // The enum member's name in lower case is the state's name: Big sets "big".
                band.SetState(heading.Type.ToString().ToLowerInvariant(), true);
                band.GetBelow<Text>()!.Value = heading.Text;
                break;
            // An empty Url matches no case, so no picture is copied for it.
            case AnalyzeImage { Url: not "" } image:
                picture.Copy(parent).Set(image.Url, width);
                break;
            case AnalyzeLink target:
                var button = link.Copy(parent).GetBelow<CommonPushButton>()!;
                button.LabelText = target.Text;
                button.OnClickUp.Subscribe(_ => InformationUtility.OnLink(button, target.Href)).AddTo(button);
                break;
            case AnalyzeLine:
                line.Copy(parent);
                break;
            case AnalyzeFrame framed:
                // With the preset sizes a frame on the page leaves 840 for its blocks, and a list
                // inside that frame leaves 800.
                Compose(frame.Copy(parent), framed.Children, width - nestingWidth);
                break;
            case AnalyzeUl items:
                var column = list.Copy(parent);
                column.SetState("nested", items.IsNested);
                Compose(column, items.Children, width - nestingWidth);
                break;
            case AnalyzeLi item:
                // An item takes nothing off the width, because its list already has.
                Compose(listItem.Copy(parent), item.Children, width);
                break;
            case AnalyzeTable cells:
                table.Copy(parent).Set(cells, width);
                break;
        }
    }
}
