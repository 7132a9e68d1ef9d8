/*
 * Tests the layout language: each test parses a text and checks the objects, the data or the
 * mistakes that come out. The classes at the end are what the texts refer to by name, so their
 * field names, types and nullability are part of the tests. Instantiate gives nodes with
 * components, ParseData gives a data object, and a Parse that fails throws a LayoutException whose
 * Mistakes tell line and column.
 */
using SkiaSharp;

namespace Korvane.Tests;

public sealed class LayoutTests : ContentTest
{
    [Fact]
    public void NamesFillTheNearestEmptyField()
    {
        // One Box serves two fields: handle takes its Node, while spoon wants a Ladle and takes
        // the one below it. What stands in inner fills the fields of inner. Heap is no StewPot, so
        // its Bean joins the outer pot's beans, but its handle finds that field already filled.
        // *steam needs no field of its name.
        var pot = Layouts.Parse("""
            StewPot lid=self + Ladle
              spoon, handle: Box
                Ladle
              beans: Bean
              inner: StewPot + Ladle
                lid: Box
                spoon: Ladle
              Heap
              *steam: Box
            Heap = Box
              beans: Bean
              handle: Box
            """).Instantiate<StewPot>();

        Assert.Same(pot.Node, pot.lid);
        Assert.Equal("StewPot/spoon/Ladle", pot.spoon.Node.Path);
        Assert.Same(pot.Node.Children[0], pot.handle);
        Assert.Same(pot.Node.Get<Ladle>(), pot.ladle);
        Assert.Equal("StewPot/inner/lid", pot.inner!.lid.Path);
        Assert.Equal([pot.Node.Children[1], pot.Node.Children[3].Children[0]], pot.beans.Select(bean => bean.Node));
    }

    [Fact]
    public void TemplatesTakeParametersChildrenAndChangesToTheirParts()
    {
        // The call goes over Wide, and Wide over Frame, so width 90 replaces 10 and label.weight=3
        // replaces 1. The slot for Special takes first, since Fancy is made of Special; second is
        // a Bean and goes to the open slot in body. note is not given, so the Bean that would show
        // it is left out.
        var root = Layouts.Parse("""
            Wide @a.key 90x label.weight=3
              *second: Bean
              *first: Fancy
              .body weight=5

            Wide(text!) = Frame {text} x20
              ...
            Frame(text! note) = Box 10
              ... Special
              label: Bean {text} weight=1
              Bean {note}
              body: Bean
                ...
            Special = Box
            Fancy = Special
            """).Instantiate();

        Assert.Equal((90, 20), (root.Rect.Width, root.Rect.Height));
        Assert.Equal(["first", "label", "body"], root.Children.Select(child => child.Name));
        Assert.True(root.Find("label")!.Get<Bean>() is { words.Key: "a.key", weight: 3 });
        Assert.Equal(5, root.Find("second")!.Parent!.Get<Bean>()!.weight);
    }

    [Fact]
    public void ValuesAndRecordsAreRead()
    {
        // portion is a constant, used for spot and for minutes. The bare word salty sets the field
        // whose type knows it, and special, null by default, is created so that its minutes can be
        // set.
        var menu = Layouts.ParseData<Menu>("""
            portion = 2.5
            Meals/Sunday: Menu salty tint=ink/.5 spot=portion,4 corners=0,0;8,4 heat=0,0;1,1,0 keys=@a,@b special.minutes=3
              - minutes=portion
              - Dessert sweet
                - topping: Dessert minutes=1
            """);

        // ink/.5 is ink at half opacity: 255 / 2 rounds up to 128, the leading 0x80.
        Assert.Equal((Taste.Salty, new SKColor(0x803B2145), new Vector2(2.5f, 4)), (menu.taste, menu.tint, menu.spot));
        Assert.Equal([Vector2.Zero, new Vector2(8, 4)], menu.corners);
        Assert.Equal(["a", "b"], menu.keys);
        // Outside the keys the nearest key's value holds. 0.625 is what a cubic Hermite curve
        // gives halfway with slope 1 at the start and 0 at the end: 0.5 + (1 - 0) / 8.
        Assert.Equal([0, .625f, 1], new[] { -1, .5f, 2 }.Select(menu.heat.Evaluate));
        Assert.Equal(3, menu.special!.minutes);
        Assert.True(menu.courses is [{ minutes: 2.5f }, Dessert { sweet: true, topping: Dessert { minutes: 1 } }]);
    }

    [Fact]
    public void ACopyHasItsLayoutsValuesAndListenersButNotWhatCodeDid()
    {
        var tray = Layouts.Parse("""
            Tray
              outside: Ladle
              Bean weight=2 partner=own other=outside onEaten=own.Stir(2) onEaten=outside.Stir(3) onEaten=own.SetActive(no)
                own: Ladle
                *part: Bean partner=own
            """).Instantiate<Tray>();
        var outside = tray.Node.Children[0].Get<Ladle>()!;

        var first = tray.cell.Copy(tray.Node);
        first.weight = 9;
        // The weight 9 and this listener come from code, so second must have neither; if the
        // listener were copied, Invoke below would fail the test.
        first.onEaten.AddListener(() => Assert.Fail("Listeners of code are not copied."));
        // A node added by code is copied along with the rest, and its partner must then be the new
        // copy's Ladle.
        new Node("added", first.Node).Add(new Bean { weight = 7, partner = first.partner });
        var second = first.Copy(tray.Node);
        second.onEaten.Invoke();

        // cell is a prototype and is itself not created, unlike its copies.
        Assert.Equal((false, true), (tray.cell.IsCreated, second.IsCreated));
        // The layout's calls ran for second alone: Stir(2) on its own Ladle, and Stir(3) on the
        // outside one, which the copies share. The Ladle of first stays at 0.
        Assert.Equal((2, 0, 2, 3), (second.weight, first.partner!.Turns, second.partner!.Turns, outside.Turns));
        Assert.False(second.partner.Node.ActiveSelf);
        Assert.Same(outside, second.other);
        Assert.True(second.Node.Find("added")!.Get<Bean>() is { weight: 7 } added && added.partner == second.partner);
        // Only part is copied here. Its partner lies outside what is copied, so the reference
        // stays as it was.
        Assert.Same(second.partner, second.Node.Find("part")!.Get<Bean>()!.Copy(tray.Node).partner);
    }

    [Fact]
    public void TheStateNamedLaterWinsAndTheOwnValueComesBack()
    {
        // note gets no value, so its Bean is left out, and note.weight=8 must then count as no
        // mistake.
        var bean = Layouts.Parse("""
            Hot state=hover
            Hot = Cold
              when hover weight=4
            Cold(note) = Bean weight=1
              Box
                Box
                  mark: Box
              Box
                mark: Box hidden
              note: Bean {note}
              when hover weight=2 note.weight=8
              when grey weight=3 mark.hidden=no
            """).Instantiate<Bean>();
        (float, bool) After(string state, bool holds)
        {
            bean.Node.SetState(state, holds);
            // The nearest of its name is meant, and not the first.
            return (bean.weight, bean.Node.Children[1].Children[0].ActiveSelf);
        }

        // Hot starts in hover, and its own 4 goes before the 2 of Cold, from which it is made.
        Assert.Equal(4, bean.weight);
        // With both states held, grey's 3 goes before hover's 4.
        Assert.Equal((3, true), After(States.Grey, true));
        Assert.Equal((3, true), After(States.Hover, false));
        Assert.Equal((1, false), After(States.Grey, false));
        // Set while no state holds, 6 becomes the value to return to, in place of the layout's 1.
        bean.weight = 6;
        After(States.Hover, true);
        Assert.Equal((6, false), After(States.Hover, false));
    }

    /// <summary>
    /// The place is line:column, counted from 1. For name=value it is the column of the value, so
    /// Bean wieght=2 gives 13. A similar name that exists is offered in brackets.
    /// </summary>
    [Theory]
    [InlineData("Box\n  Beam", "2:3: there is no Beam (Bean?)")]
    [InlineData("Box\n   Bean", "2:4: indented by 3: two spaces a step")]
    [InlineData("Bean wieght=2", "1:13: Bean has no field wieght (weight?)")]
    [InlineData("Bean weight=heavy", "1:13: weight=heavy: a number is wanted")]
    [InlineData("Bean \"open", "1:6: the text has no closing quote")]
    [InlineData("Bean\n  partnr: Ladle", "2:3: no class above has a field partnr (partner?)")]
    [InlineData("Bean\n  partner: Box", "2:3: Bean.partner wants a Ladle; Box is none")]
    [InlineData("Bean partner=nobody", "1:14: nothing is called nobody")]
    [InlineData("Bean onEaten=Stor(1) + Ladle", "1:14: what stands above has no operation Stor that takes this (Stir?)")]
    [InlineData("Tray", "1:1: Tray.cell is empty: write \"cell:\" before a Bean below it")]
    [InlineData("Cup\nCup(size!) = Box", "1:1: Cup needs size=")]
    [InlineData("Cup\nCup = Box\n  Cup", "3:3: Cup contains itself")]
    [InlineData("Cup\nCup = Mug\nMug = Cup", "2:1: Cup is made of itself")]
    [InlineData("Box\n  *lid: Box\n  .lit hidden", "3:3: Box has no part lit (lid?)")]
    [InlineData("M: Menu tint=#334455", "1:14: tint=#334455: colours have names, and only the theme gives them")]
    [InlineData("M: Menu\n  - Desert", "2:3: Menu has no list for Desert (Dessert?)")]
    [InlineData("Icon parsel", "1:6: picture=parsel: no Sprite of that name (parcel?)")]
    public void AMistakeIsToldWithItsPlace(string layout, string mistake) =>
        Assert.Equal([$"text:{mistake}"], Assert.Throws<LayoutException>(() => Layouts.Parse(layout)).Mistakes);

    /// <summary>
    /// Fields whose type has no ? must be filled. That is why the inner pot in the first test is
    /// given a lid, a spoon and a Ladle, but no handle.
    /// </summary>
    public sealed class StewPot : Component
    {
        public Node lid = null!;
        public Node? handle;
        public Ladle spoon = null!;
        public Ladle ladle = null!;
        public StewPot? inner;
        public Bean[] beans = [];
    }

    public sealed class Ladle : Component
    {
        public int Turns { get; private set; }

        public void Stir(int turns) => Turns += turns;
    }

    public sealed class Bean : Component
    {
        /// <summary>
        /// Main marks the field that takes a text or key written without a field name, as in Bean
        /// {text}.
        /// </summary>
        [Main] public Phrase words;
        public float weight;
        public Ladle? partner, other;
        public readonly LayoutEvent onEaten = new();
    }

    public sealed class Tray : Component
    {
        /// <summary>
        /// Below lets a Bean under the Tray fill this field without being named cell. A Tray with
        /// no Bean is a mistake, since the field may not stay empty.
        /// </summary>
        [Below, Prototype] public Bean cell = null!;
    }

    public enum Taste { Mild, Salty }

    public sealed class Menu : DataAsset
    {
        public Taste taste;
        public SKColor tint;
        public Vector2 spot;
        public Vector2[] corners = [];
        public List<string> keys = [];
        public Curve heat = new(new Curve.Key(0, 0));
        public Course? special;
        /// <summary>
        /// The list whose elements are Courses, so the top lines that begin with a dash land here;
        /// without a class name such a line makes a plain Course.
        /// </summary>
        public readonly List<Course> courses = [];
    }

    public class Course
    {
        public float minutes;
    }

    public sealed class Dessert : Course
    {
        public bool sweet;
        public Course? topping;
    }
}
