/*
 * Fills a topic's bar and copies one cell per entry into its folding contents; the help dialog
 * reads Children after Setup to wire and open them.
 */
namespace Korvane.Common.Help;

/// <summary>A topic and its entries.</summary>
public sealed class HelpParentCell : Component
{
    public AccordionMenuBar accordion = null!;
    [Prototype] public HelpChildCell entryCell = null!;

    public List<HelpChildCell> Children { get; } = [];

    public void Setup(HelpPrimaryMenuData topic)
    {
        accordion.Setup(topic.TitleName);
        foreach (var entry in topic.SecondaryMenus)
        {
            Children.Add(entryCell.Copy(accordion.contents));
            Children[^1].Setup(entry);
        }
    }
}
