/*
 * Merges the two ends of edges, cheapest first, until the next would cost too much. Edges get
 * plans in a queue ordered by error; a plan taken out is carried out only if neither end has
 * changed since and no triangle would turn over. Each merge plans the edges around the merged
 * point anew.
 */
namespace Hearth.Desktop;

/// <summary>Which edges shrink, in which order, and what becomes of the triangles around them.</summary>
sealed partial class CoarseMesh
{
    readonly PriorityQueue<Plan, float> plans = new();
    int[] changes = [];                        // of each point: a plan from before a change is worthless

    /// <summary>To move two points to one place, where they become one.</summary>
    readonly record struct Plan(int Kept, int Dropped, Vector3 Place, int KeptChanges, int DroppedChanges);

    void ShrinkEdges(float tolerance)
    {
        changes = new int[points.Count];
        for (int point = 0; point < points.Count; point++)
            PlanEdges(point);
        // The smallest error comes first, so the first to reach the limit ends the loop: a
        // tolerance of 0.02 allows errors below 0.0004.
        while (plans.TryDequeue(out Plan plan, out float error) && error < tolerance * tolerance)
        {
            bool isStillTrue = changes[plan.Kept] == plan.KeptChanges && changes[plan.Dropped] == plan.DroppedChanges;
            if (isStillTrue && !TurnsOver(plan.Kept, plan.Dropped, plan.Place) && !TurnsOver(plan.Dropped, plan.Kept, plan.Place))
                Shrink(plan);
        }
    }

    void PlanEdges(int point)
    {
        foreach (int triangle in around[point])
        {
            (int a, int b, int c) = triangles[triangle];
            PlanEdge(point, a == point ? b : a);
            PlanEdge(point, c == point ? b : c);
        }
    }

    void PlanEdge(int point, int other)
    {
        // The merged point has only one bone, so both ends must share it.
        if (bones[point] != bones[other])
            return;
        Quadric both = planes[point] + planes[other];
        Vector3 best = (points[point] + points[other]) / 2;
        if (both.ErrorAt(points[point]) < both.ErrorAt(best))
            best = points[point];
        if (both.ErrorAt(points[other]) < both.ErrorAt(best))
            best = points[other];
        plans.Enqueue(new Plan(point, other, best, changes[point], changes[other]), both.ErrorAt(best));
    }

    /// <summary>Whether a triangle would show its back if this corner moved.</summary>
    bool TurnsOver(int corner, int dropped, Vector3 to)
    {
        foreach (int triangle in around[corner])
        {
            (int a, int b, int c) = triangles[triangle];
            // This triangle has both ends as corners and vanishes in the merge, so it can't turn.
            if (Has(triangles[triangle], dropped))
                continue;
            Vector3 before = NormalOf(points[a], points[b], points[c]);
            Vector3 after = NormalOf(a == corner ? to : points[a], b == corner ? to : points[b], c == corner ? to : points[c]);
            if (Vector3.Dot(before, after) < 0)
                return true;
        }

        return false;
    }

    void Shrink(in Plan plan)
    {
        (int kept, int dropped) = (plan.Kept, plan.Dropped);
        foreach (int triangle in around[dropped])
        {
            (int a, int b, int c) = triangles[triangle];
            if (Has(triangles[triangle], kept))
            {
                // Of corners 4, 7 and 9, with 4 kept and 7 dropped, 20 - 4 - 7 leaves 9.
                int third = a + b + c - kept - dropped;
                around[kept].Remove(triangle);
                around[third].Remove(triangle);
                // Blanked, not removed, since the lists in around hold indices into triangles;
                // Build leaves out blank ones.
                triangles[triangle] = default;
            }
            else
            {
                triangles[triangle] = (a == dropped ? kept : a, b == dropped ? kept : b, c == dropped ? kept : c);
                around[kept].Add(triangle);
            }
        }

        around[dropped].Clear();
        points[kept] = plan.Place;
        planes[kept] += planes[dropped];
        // Counted before planning: older plans for either point become void, and the new ones
        // carry the new count.
        changes[kept]++;
        changes[dropped]++;
        PlanEdges(kept);
    }
}
