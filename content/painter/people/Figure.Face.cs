/*
 * Draws the face around an origin at the head's centre, with y growing downward. `Features` places
 * the eyes, nose and mouth and adds the marks of a sad or hurt mood, handing each eye and the
 * mouth a shifted origin; `Brows` is a separate entry point. Expression follows one rule: `mood`
 * decides first, and `look.Temper` applies where the mood has no expression of its own, as with
 * normal and blinking faces. `Glance` shifts the features sideways and `look.Turn` shrinks the eye
 * on the turned side.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Features()
    {
        // `Brows` repeats these eye positions, so a change here has to be made there too or the
        // brows will part from the eyes.
        float eyeX = look.Face == Face.Long ? 56 : 62,
            eyeY = 30;
        var ink = Mix(Hex("#41203F"), look.HairColour, .14f);
        var skinLine = Contour(look.Skin);
        // Curtain hair covers the left eye, so the loop then starts at 1 and draws just the right
        // one. The scale shrinks the eye on the side the head turns to: a turn of .5 gives the
        // right eye .935 and leaves the left at 1.
        for (int side = look.Hair == Hair.Curtain ? 1 : -1; side <= 1; side += 2)
            using (brush.At(side * eyeX + Glance, eyeY, scale: 1 - MathF.Max(0, side * look.Turn) * .13f))
                Eye(side, ink);
        // nose
        float noseX = Glance * 1.5f,
            facing = look.Turn >= 0 ? 1 : -1;
        var nose = Mix(look.Skin, Hex("#D9503C"), .33f);
        switch (look.Nose)
        {
            case Nose.Button:
                brush.Dust(noseX, 54, 15, 11, nose, .9f);
                brush.Line(Shape.Open((noseX - 8, 56), (noseX, 61), (noseX + 8, 55)), skinLine, 4.5f);
                break;
            case Nose.Beak:
                brush.Fill(
                    Shape.Closed(
                        (noseX - facing * 5, 26), (noseX + facing * 16, 50), (noseX + facing * 22, 64, 1), (noseX - facing * 4, 66)),
                    Mix(look.Skin, nose, .35f),
                    .8f, 0);
                brush.Line(
                    Shape.Open((noseX + facing * 4, 30), (noseX + facing * 17, 50), (noseX + facing * 21, 64), (noseX + facing * 2, 67)),
                    skinLine, 4.5f);
                break;
            case Nose.Potato:
                brush.Fill(Shape.Closed((noseX - 32, 56), (noseX - 16, 28), (noseX + 16, 28), (noseX + 33, 56), (noseX, 76)), nose, 1, .9f);
                brush.Dust(noseX - 10, 44, 9, 7, Hex("#FFE7D2"), .8f);
                break;
            default:
                brush.Dust(noseX, 54, 11, 9, nose, 1);
                break;
        }
        // The potato nose reaches down to y 76, so the mouth moves from 88 to 98 to keep clear of
        // it.
        Mouth(Glance * 1.25f, look.Nose == Nose.Potato ? 98 : 88, ink, skinLine);
        if (mood == Mood.Sad)
        {
            brush.Fill(
                Shape.Closed((-96 + Glance, 64), (-108 + Glance, 88), (-96 + Glance, 100), (-84 + Glance, 88)),
                Hex("#A9DCEB"), .7f, .7f);
        }
        if (mood == Mood.Hurt)
        {
            brush.Dust(-66 + Glance, 92, 34, 18, Hex("#6E4A5E"), .5f);
            brush.Dust(70, -30, 30, 22, Hex("#6E4A5E"), .45f);
            using (brush.At(92 + Glance, 74, -24))
            {
                // The strip of the plaster goes down before its pad, and both share the tilt.
                brush.Fill(Shape.Box(-26, -10, 52, 20, 9), Hex("#F7E2B8"), .7f, .8f);
                brush.Fill(Shape.Box(-9, -9, 18, 18, 2), Hex("#E9BE8C"), .3f, .3f);
            }
            brush.Line(Shape.Open((-104 + Glance, 50), (-78 + Glance, 58)), Hex("#C8403C"), 4.5f);
            brush.Line(Shape.Open((-100 + Glance, 62), (-82 + Glance, 68)), Hex("#C8403C"), 4);
        }
    }

    void Brows()
    {
        // The anchor matches the one in `Features`. `lift` below is added to y, so negative values
        // raise the brows: shocked gives -24, hurt lowers them by 6. Blinking has no arm, so it
        // keeps the temper's brows and they do not jump during a blink.
        float eyeX = look.Face == Face.Long ? 56 : 62,
            eyeY = 30;
        // brows carry most of the temper
        float lift = mood switch
        {
            Mood.Shocked => -24,
            Mood.Happy => -8,
            Mood.Sad => -4,
            Mood.Hurt => 6,
            _ => look.Temper switch
            {
                Temper.Grumpy => 9,
                Temper.Proud => -10,
                _ => 0,
            },
        };
        // The angle is multiplied by `side`, so one number serves both brows. Positive values
        // lower the outer ends, as in the sad 24, while negative values lower the inner ends into
        // a frown, as in the grumpy -17.
        float angle = mood switch
        {
            Mood.Sad => 24,
            Mood.Hurt => 15,
            Mood.Shocked => 7,
            Mood.Happy => 4,
            _ => look.Temper switch
            {
                Temper.Grumpy => -17,
                Temper.Gloomy => 14,
                Temper.Brave => -9,
                Temper.Proud => 3,
                Temper.Cheeky => -3,
                _ => 10,
            },
        };
        bool bushy = look.Old || look.Beard == Beard.Full;
        var browColour = look.Old ? look.HairColour : Mix(Contour(look.HairColour), look.HairColour, .3f);
        for (int side = -1; side <= 1; side += 2)
        {
            // One brow is raised by 10 more, the right for cheeky and the left for proud. In the
            // pattern, `or` joins the two moods before `&&` applies, so other moods leave the
            // brows level. A proud left brow ends 20 above its resting place and the right one 10.
            float up =
                (look.Temper == Temper.Cheeky && side > 0 || look.Temper == Temper.Proud && side < 0) && mood is Mood.Normal or Mood.Blink
                    ? -10
                    : 0;
            using (brush.At(side * (eyeX + 3) + Glance, eyeY - 47 + lift + up, side * angle))
            {
                if (bushy)
                    brush.Fill(Shape.Closed((-30, 8), (-16, -10), (12, -12), (34, 2, 1), (14, 8), (0, 12)), browColour, .8f, .7f);
                else
                    brush.Ink(browColour, look.Eyes == Eyes.Lashes ? 5.5f : 7.5f, (side * -18, 2), (2 * side, -5), (side * 22, 5));
            }
        }
    }

    void Eye(int side, SKColor ink)
    {
        // A positive `up` arches the line and a negative one makes it hang. Arc(15) puts the
        // middle at -15 and the ends at 5.25; Arc(-8) puts the middle at 8 and the ends at -2.8.
        void Arc(float up, float width = 7.5f) => brush.Ink(ink, width, (-21, up * .35), (0, -up), (21, up * .35));
        if (mood == Mood.Happy)
        {
            Arc(15, 8.5f);
            return;
        }
        if (mood == Mood.Blink)
        {
            Arc(-8);
            return;
        }
        // Just the right eye is squeezed shut. The left one goes on to the open eye below and gets
        // a heavy lid there.
        if (mood == Mood.Hurt && side > 0)
        {
            brush.Ink(ink, 8, (18, -14), (-14, 0, 1), (18, 13));
            return;
        }
        float radiusX = look.Eyes == Eyes.Dot ? 11 : 16,
            radiusY = look.Eyes == Eyes.Dot ? 13 : 22;
        if (mood == Mood.Shocked)
        {
            brush.Fill(Shape.Oval(0, -2, 29, 32), Cream, .5f, .9f);
            brush.Fill(Shape.Oval(0, 0, 9, 10), ink, 0, 0);
            return;
        }
        var iris = Shape.Oval(0, 0, radiusX, radiusY);
        // The colour stays at full ink for the top 40%, down to y -4.4 on the larger eye, then
        // lightens towards the bottom. A dot eye mixes ink with itself, so it stays flat.
        using (
            var paint = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateLinearGradient(
                    new(0, -radiusY),
                    new(0, radiusY),
                    [ink, ink, Mix(ink, look.Eyes == Eyes.Dot ? ink : Light(look.Second), .62f)],
                    [0, .4f, 1],
                    SKShaderTileMode.Clamp),
            })
            brush.Canvas.DrawPath(iris, paint);
        // Despite its name, `width` is the paint for the highlights. They are not mirrored by
        // `side`, so both eyes catch the light from the same direction.
        using (var width = new SKPaint { IsAntialias = true, Color = Hex("#FFF8E6") })
        {
            brush.Canvas.DrawOval(-radiusX * .3f, -radiusY * .42f, radiusX * .34f, radiusY * .27f, width);
            if (look.Eyes != Eyes.Dot)
                brush.Canvas.DrawCircle(radiusX * .35f, radiusY * .45f, mood == Mood.Sad ? 5 : 2.6f, width);
        }
        // `&&` binds before `||`: a proud lid needs the normal mood, while a sleepy or hurt one
        // does not. The moods that returned earlier never reach this test.
        bool lid = look.Eyes == Eyes.Sleepy || look.Temper == Temper.Proud && mood == Mood.Normal || mood == Mood.Hurt;
        if (lid)
        {
            float cut = look.Eyes == Eyes.Sleepy ? -2 : -8;
            // The lid is a skin-coloured oval, 4 larger than the iris, of which the clip keeps the
            // part above `cut`. The clip must be restored before the lid line is inked, because
            // that line reaches below `cut` and would be cut off.
            brush.Canvas.Save();
            brush.Canvas.ClipRect(new SKRect(-30, -34, 30, cut));
            brush.Fill(Shape.Oval(0, 0, radiusX + 4, radiusY + 4), Mix(look.Skin, Shade(look.Skin), .5f), .3f, 0);
            brush.Canvas.Restore();
            brush.Ink(ink, 6.5f, (-22, cut + 3), (0, cut - 2), (22, cut + 2));
        }
        else if (look.Eyes != Eyes.Dot)
            brush.Ink(ink, 5.5f, (side * -17, -15), (side * 3, -24), (side * 20, -9));
        // The lashes start lower when a lid is drawn, at -5 instead of -12, to stay attached to
        // the lid line. Multiplying x by `side` points them outward.
        if (look.Eyes == Eyes.Lashes)
        {
            float y = lid ? -5 : -12;
            brush.Ink(ink, 5.5f, (side * 18, y), (side * 31, y - 10));
            brush.Ink(ink, 4.5f, (side * 19, y + 7), (side * 32, y + 3));
        }
    }

    void Mouth(float x, float y, SKColor ink, SKColor line)
    {
        using (brush.At(x, y))
        {
            void Grin(float width, float height, bool teeth = true)
            {
                var lips = Shape.Closed(
                    (-width, -5, 1), (0, 1), (width, -5, 1), (width * .62, height * .8), (0, height), (-width * .62, height * .8));
                brush.Fill(lips, Hex("#8C2F44"), .5f, .9f);
                // The tongue is centred on the lower lip and the teeth start above the upper one,
                // so the clip to the lips gives both their shape.
                using (brush.Within(lips))
                {
                    brush.Fill(Shape.Oval(0, height, width * .6f, height * .5f), Hex("#F0807A"), .4f, 0);
                    if (teeth)
                        brush.Fill(Shape.Box(-width, -10, width * 2, 15, 3), Cream, .2f, 0);
                }
            }
            // These cases return, so a mood with its own mouth never gets the temper's as well.
            // Leaving this way still ends the `using` and restores the origin.
            switch (mood)
            {
                case Mood.Happy:
                    Grin(30, 32);
                    return;
                case Mood.Sad:
                    brush.Ink(ink, 6.5f, (-17, 8), (0, -3), (17, 8));
                    return;
                case Mood.Shocked:
                    brush.Fill(Shape.Oval(0, 10, 14, 20), Hex("#8C2F44"), .5f, .9f);
                    return;
                case Mood.Hurt:
                    brush.Ink(ink, 6.5f, (-24, 4), (-12, -4), (0, 5), (12, -3), (24, 5));
                    return;
            }
            // Reached for the moods not handled above. There is no default, so a new temper would
            // have no mouth until it gets a case here.
            switch (look.Temper)
            {
                case Temper.Warm:
                    brush.Ink(ink, 6.5f, (-21, -2), (0, 9), (21, -3));
                    break;
                case Temper.Grumpy:
                    brush.Ink(ink, 7, (-20, 7), (0, -2), (20, 7));
                    break;
                case Temper.Proud:
                    brush.Fill(Shape.Closed((-15, 0, 1), (-6, -6), (0, -3), (6, -6), (15, 0, 1), (0, 9)), Hex("#C2354A"), .6f, .6f);
                    break;
                case Temper.Cheeky:
                    // The row of teeth is turned off so that the two separate teeth can be drawn
                    // over the grin, with a gap of 4 between them.
                    Grin(28, 24, false);
                    brush.Fill(Shape.Box(-12, -3, 10, 10, 2), Cream, .2f, .4f);
                    brush.Fill(Shape.Box(2, -3, 10, 10, 2), Cream, .2f, .4f);
                    break;
                case Temper.Gloomy:
                    brush.Ink(ink, 6, (-13, 2), (2, 0), (14, 4));
                    break;
                case Temper.Brave:
                    Grin(34, 34);
                    break;
            }
        }
    }
}
