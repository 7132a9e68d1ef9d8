/*
 * Paints tickets and tokens, most of them through Ticket, which tilts the paper, fills it with a
 * colour and has another icon's method draw the picture on it. The short methods only choose the
 * colour and the picture. MarathonTicket and Voucher add layers before or after that call, and the
 * tokens and tags build their own plate. Since pictures are borrowed, a change to one of those
 * icons shows here too.
 */
namespace Korvane.Painter;

/// <summary>Tickets, passes and tokens.</summary>
static class TicketIcons
{
    public static void AuditionTicket(Gouache brush) => Ticket(brush, Cream, TroupeIcons.Units);

    public static void EventTicket(Gouache brush) => Ticket(brush, Violet, MarkIcons.Star);

    public static void RaffleTicket(Gouache brush) => Ticket(brush, Blue, MoneyIcons.Box);

    public static void Coupon(Gouache brush) => Ticket(brush, Green, MoneyIcons.Coin);

    public static void SwapSlip(Gouache brush) => Ticket(brush, Amber, MoneyIcons.Purse);

    public static void SeasonTicket(Gouache brush) => Ticket(brush, Navy, PaperIcons.Calendar);

    public static void ErrandPass(Gouache brush) => Ticket(brush, Teal, PaperIcons.Quest);

    public static void MarathonTicket(Gouache brush)
    {
        brush.Fill(Shape.Polygon((-42, -30), (18, -46), (30, -28), (-30, -12)), Light(Lagoon));
        brush.Fill(Shape.Polygon((-30, -12), (30, -28), (20, -6), (-40, 8)), Shade(Lagoon));
        // Holds until the method returns, so Ticket's own tilt and scale work inside it: the shoe
        // is drawn at .86 * .52, about .45 of its size. The folds above stay at full size.
        using var lowest = brush.At(3, 18, scale: .86f);
        Ticket(brush, Lagoon, GiftIcons.Shoe);
    }

    public static void Voucher(Gouache brush)
    {
        Ticket(brush, Rose, WardrobeIcons.Tails);
        // The tilt ended when Ticket returned, so the ribbon and its marks carry the slope in
        // their own coordinates.
        brush.Band(Shape.Open((-46, 30), (0, 35), (46, 18)), Gold, 13, .8f);
        foreach (var (x, y) in new[] { (-34f, 28f), (-20, 30), (-6, 30), (8, 28), (22, 23), (35, 18) })
            brush.Ink(Plum, 2.4f, (x, y), (x + 1, y + 5));
    }

    public static void PierToken(Gouache brush)
    {
        brush.Fill(Shape.Star(45, 8, .9f), Steel);
        // The picture below has to fit in this disc: Duel reaches 48 units from its centre, and 48
        // * .58 is about 28, inside the radius of 31.
        brush.Disc(0, 0, 31, Blue);
        using (brush.At(0, 0, scale: .58f))
            TroupeIcons.Duel(brush);
    }

    public static void GuildButton(Gouache brush)
    {
        brush.Disc(0, 0, 39, Gold);
        brush.Disc(0, 0, 29, Teal);
        brush.Ink(Cream, 5, (0, -18), (0, 18));
        brush.Ink(Cream, 5, (-9, -9), (9, -9));
        brush.Ink(Cream, 5, (-16, 6), (0, 19), (16, 6));
    }

    public static void Chit(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 9);
        brush.Fill(Shape.Polygon((-30, -38), (30, -38), (30, 42), (18, 34), (6, 42), (-6, 34), (-18, 42), (-30, 34)), Cream);
        brush.Ink(Red, 4, (-18, 20, 1), (-9, 10, 1), (0, 20, 1), (9, 10, 1), (18, 20, 1));
        brush.Ink(Brown, 3.4f, (-18, -4), (18, -4));
        brush.Rod(Steel, 3.4f, (-18, -16), (30, -36));
        brush.Disc(33, -38, 8, Red);
    }

    public static void LanternTag(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 16);
        brush.Fill(Shape.Polygon((-12, -34), (12, -34), (27, -18), (27, 44), (-27, 44), (-27, -18)), Hex("#C98F56"));
        brush.Rod(Red, 3.4f, (0, -24), (-10, -42), (0, -50), (9, -42), (0, -24));
        using (brush.At(0, 12, scale: .56f))
            ToolIcons.Oil(brush);
    }

    /// <summary>
    /// A rounded box with a bite at each end. The circles are centred on the edges at x = -44 and
    /// 44, so only their inner halves are cut away, 8 units deep. StockIcons uses this outline too.
    /// </summary>
    internal static SKPath Paper() =>
        Shape.Box(-44, -30, 88, 60, 5).Op(Shape.Circle(-44, 0, 8), SKPathOp.Difference).Op(Shape.Circle(44, 0, 8), SKPathOp.Difference);

    /// <summary>
    /// Calls picture with the same brush inside both scopes, so the picture is tilted with the
    /// paper and shrunk around its centre. At .52, a picture reaching 46 units comes to about 24,
    /// within the paper's 30 above and below the middle.
    /// </summary>
    static void Ticket(Gouache brush, SKColor colour, Action<Gouache> picture)
    {
        using var aslant = brush.At(0, 0, -12);
        brush.Fill(Paper(), colour);
        using (brush.At(0, 0, scale: .52f))
            picture(brush);
    }
}
